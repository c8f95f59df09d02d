import { StyleSheet, View } from 'react-native';
import { SPACING } from '@/ui-assets/spacing';
import { RangeSlider } from '../range-slider/range-slider';
import { inOrder, type Pair, type Thumb } from '../range-slider/slider-values';
import { useHeldValues } from '../range-slider/use-held-values';
import { limitGap } from './limit-gap';
import { RangeFields } from './range-fields';

export type InputRangeFilterProps = {
  /** As wide as there is room for, unless given. */
  componentWidth?: number;
  valueRange: Pair;
  /** The whole range unless given. */
  values?: Pair;
  /** The unit after each number. */
  label: string;
  /** What is chosen, for those who can't see it. */
  name?: string;
  sliderStep?: number;
  /** How far the ends may stand apart. */
  maxGap?: number;
  /** Before the largest number, as in "+300". */
  maxValuePrefix?: string;
  allowOverlap?: boolean;
  numberFormatter?: (value: number) => string;
  onFinishValueChange: (values: Pair) => void;
};

/** A range of numbers, to slide or to type. */
export function InputRangeFilter({
  componentWidth,
  valueRange,
  values,
  label,
  name = '',
  sliderStep,
  maxGap,
  maxValuePrefix,
  allowOverlap,
  numberFormatter = String,
  onFinishValueChange,
}: InputRangeFilterProps) {
  const limited = (pair: Pair, moved: Thumb) => {
    // The whole range stands for no choice, however wide it is.
    const isWhole = pair[0] === valueRange[0] && pair[1] === valueRange[1];
    return isWhole ? pair : limitGap(pair, maxGap, moved);
  };
  const { held, hold, moving$ } = useHeldValues(limited(values ?? valueRange, 'low'));
  const finish = (pair: Pair, moved: Thumb) => {
    const chosen = limited(pair, moved);
    hold(chosen);
    onFinishValueChange(chosen);
  };
  return (
    <View style={[styles.filter, componentWidth !== undefined && { width: componentWidth }]}>
      <RangeSlider
        name={name}
        range={valueRange}
        step={sliderStep}
        allowOverlap={allowOverlap}
        values={inOrder(held)}
        toText={(value) => `${numberFormatter(value)} ${label}`.trim()}
        onDrag={(pair) => moving$.next(pair)}
        onStep={hold}
        onEnd={finish}
      />
      <RangeFields
        held={held}
        moving$={moving$}
        label={name}
        range={valueRange}
        unit={label}
        prefix={maxValuePrefix}
        format={numberFormatter}
        onCommit={finish}
      />
    </View>
  );
}

export default InputRangeFilter;

const styles = StyleSheet.create({
  filter: { gap: SPACING.lg },
});
