/*
 * Draws a range slider over named steps, with the names of the two chosen steps above it. The
 * slider itself counts in places from 0 to the last step, and toText turns a place into its name.
 * During a drag the pair goes through moving$ to ChosenSteps, and at the end it is held and given
 * to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Observable } from 'rxjs';
import { useObservable } from '@/state/use-observable';
import { RangeSlider } from '@/ui/ui-molecules/range-slider/range-slider';
import type { Pair } from '@/ui/ui-molecules/range-slider/slider-values';
import { useHeldValues } from '@/ui/ui-molecules/range-slider/use-held-values';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';
import { RED_SLIDER } from './red-slider';

export type SliderProps = {
  /** What is chosen. */
  'aria-label': string;
  /** What each step is called. */
  steps: readonly string[];
  /** The places of the lowest and the highest chosen step. */
  values?: readonly [low?: number, high?: number];
  /** The last step stands for all that is more. */
  addPlusOnEnd?: boolean;
  style?: StyleProp<ViewStyle>;
  onValueChange?: (values: Pair) => void;
};

/** A range of named steps. */
export function Slider({
  'aria-label': name,
  steps,
  values: [low = 0, high = 0] = [],
  addPlusOnEnd = false,
  style,
  onValueChange,
}: SliderProps) {
  // Bounds that are missing count as 0, so without values both thumbs stand on the first step.
  const { held, hold, moving$ } = useHeldValues([low, high]);
  const last = steps.length - 1;
  // A place outside the steps gets an empty name. With 13 steps and addPlusOnEnd, place 12 is the
  // one that gets the plus.
  const toText = (step: number) => `${steps[step] ?? ''}${addPlusOnEnd && step === last ? '+' : ''}`;
  return (
    <View style={style}>
      <ChosenSteps held={held} moving$={moving$} toText={toText} />
      <RangeSlider
        name={name}
        range={[0, last]}
        allowOverlap
        look={RED_SLIDER}
        values={held}
        toText={toText}
        onDrag={(pair) => moving$.next(pair)}
        onStep={hold}
        onEnd={(chosen) => {
          // Of the three handlers this is the one that tells the caller: onDrag feeds the names
          // above, and onStep just holds the pair.
          hold(chosen);
          onValueChange?.(chosen);
        }}
      />
    </View>
  );
}

type ChosenStepsProps = {
  held: Pair;
  moving$: Observable<Pair | undefined>;
  toText: (step: number) => string;
};

function ChosenSteps({ held, moving$, toText }: ChosenStepsProps) {
  const [moving] = useObservable(moving$, undefined);
  // A pair in motion wins over the held one. Until there is one, moving is undefined and the held
  // pair is shown.
  const [low, high] = moving ?? held;
  // Hidden from screen readers, as RangeSlider is given the same names through toText.
  return (
    <View aria-hidden style={styles.steps}>
      <MobileUiText>{toText(low)}</MobileUiText>
      <MobileUiText>{toText(high)}</MobileUiText>
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', justifyContent: 'space-between' },
});
