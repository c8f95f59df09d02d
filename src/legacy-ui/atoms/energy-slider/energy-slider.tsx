import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Observable } from 'rxjs';
import type { EnergyLabel } from '@/api-client/enums';
import { useObservable } from '@/state/use-observable';
import { RangeSlider } from '@/ui/ui-molecules/range-slider/range-slider';
import type { Pair } from '@/ui/ui-molecules/range-slider/slider-values';
import { useHeldValues } from '@/ui/ui-molecules/range-slider/use-held-values';
import { colors } from '../../tokens/colors';
import { iconSizes, rounded } from '../../tokens/sizes';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';
import { RED_SLIDER } from '../slider/red-slider';
import { energySliderLabels } from './energy-slider-labels';

export type EnergySliderProps = {
  /** The letters of the best and the worst chosen label. */
  values: readonly [best: string, worst: string];
  style?: StyleProp<ViewStyle>;
  onValueChange?: (labels: EnergyLabel[]) => void;
};

const LAST = energySliderLabels.length - 1;
const LOOK = { ...RED_SLIDER, track: colors.grays.DEFAULT };

export function EnergySlider({ values: [best, worst], style, onValueChange }: EnergySliderProps) {
  const { held, hold, moving$ } = useHeldValues([placeOf(best) ?? 0, placeOf(worst) ?? LAST]);
  return (
    <View style={[styles.slider, style]}>
      <Letters held={held} moving$={moving$} />
      <View style={styles.rail}>
        <RangeSlider
          name="Energimærke"
          range={[0, LAST]}
          allowOverlap
          look={LOOK}
          values={held}
          toText={(place) => energySliderLabels[place]?.tag ?? ''}
          onDrag={(pair) => moving$.next(pair)}
          onStep={hold}
          onEnd={(chosen) => {
            hold(chosen);
            onValueChange?.(
              energySliderLabels.slice(chosen[0], chosen[1] + 1).map(({ energyLabel }) => energyLabel),
            );
          }}
        />
      </View>
    </View>
  );
}

/** The finer labels, such as A2015, have no place of their own. */
function placeOf(tag: string): number | undefined {
  const place = energySliderLabels.findIndex((label) => label.tag === tag);
  return place < 0 ? undefined : place;
}

function Letters({ held, moving$ }: { held: Pair; moving$: Observable<Pair | undefined> }) {
  const [moving] = useObservable(moving$, undefined);
  const [low, high] = moving ?? held;
  return (
    <View aria-hidden style={styles.letters}>
      {energySliderLabels.map(({ tag, color }, place) => {
        const isChosen = low <= place && place <= high;
        return (
          <View key={tag} style={[styles.letter, isChosen && { borderColor: color, backgroundColor: color }]}>
            <MobileUiText
              type="small"
              bold
              color={isChosen ? colors.white : colors.blackText}
              textStyle={styles.letterText}
            >
              {tag}
            </MobileUiText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { marginHorizontal: 10 },
  // Both reach out by half the width of what they hold: each letter stands above the place where a thumb chooses it.
  letters: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: -iconSizes.mediumSmall / 2,
    marginBottom: 8,
  },
  rail: { marginHorizontal: -RED_SLIDER.thumbSize / 2 },
  letter: {
    alignItems: 'center',
    justifyContent: 'center',
    width: iconSizes.mediumSmall,
    height: iconSizes.mediumSmall,
    borderWidth: 1,
    borderColor: colors.blackText,
    borderRadius: rounded.small,
  },
  letterText: { lineHeight: 16 },
});
