import { StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';
import { useObservable } from '@/state/use-observable';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';
import { RangeSlider } from '../range-slider/range-slider';
import type { Pair } from '../range-slider/slider-values';
import { useHeldValues } from '../range-slider/use-held-values';

type SliderFilterProps = {
  /** As wide as there is room for, unless given. */
  componentWidth?: number;
  valueRange: Pair;
  /** The whole range unless given. */
  values?: Pair;
  /** What is chosen, for those who can't see it. */
  name?: string;
  /** The end of the range stands for all that is more. */
  maxIsOrMoreValue?: boolean;
  onFinishValueChange: (values: Pair) => void;
};

/** A range of few whole numbers. */
export function SliderFilter({
  componentWidth,
  valueRange,
  values = valueRange,
  name = '',
  maxIsOrMoreValue = false,
  onFinishValueChange,
}: SliderFilterProps) {
  const { held, hold, moving$ } = useHeldValues(values);
  return (
    <View style={componentWidth !== undefined && { width: componentWidth }}>
      <ShownValues held={held} moving$={moving$} orMoreAt={maxIsOrMoreValue ? valueRange[1] : undefined} />
      <RangeSlider
        name={name}
        range={valueRange}
        allowOverlap
        values={held}
        onDrag={(pair) => moving$.next(pair)}
        onStep={hold}
        onEnd={(chosen) => {
          hold(chosen);
          onFinishValueChange(chosen);
        }}
      />
    </View>
  );
}

export default SliderFilter;

type ShownValuesProps = { held: Pair; moving$: Observable<Pair | undefined>; orMoreAt?: number };

function ShownValues({ held, moving$, orMoreAt }: ShownValuesProps) {
  const [moving] = useObservable(moving$, undefined);
  const [low, high] = moving ?? held;
  return (
    <View aria-hidden style={styles.values}>
      <Text style={styles.value}>{low}</Text>
      <Text style={styles.value}>{high === orMoreAt ? `+${high}` : high}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  values: { flexDirection: 'row', justifyContent: 'space-between' },
  value: { ...TYPE.lead, color: COLORS.content.primary },
});
