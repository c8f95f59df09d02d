import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { RangeSlider } from '../range-slider/range-slider';
import type { Pair, Thumb } from '../range-slider/slider-values';
import { useHeldValues } from '../range-slider/use-held-values';
import { limitGap } from './limit-gap';
import { RangeField } from './range-field';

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
  const [held, hold] = useHeldValues(values ? limitGap(values, maxGap, 'low') : valueRange);
  const finish = (pair: Pair, moved: Thumb) => {
    const chosen = limitGap(pair, maxGap, moved);
    hold(chosen);
    onFinishValueChange(chosen);
  };
  const [low, high] = held;
  const field = { label: name, range: valueRange, unit: label, format: numberFormatter };
  return (
    <View style={[styles.filter, componentWidth !== undefined && { width: componentWidth }]}>
      <RangeSlider
        name={name}
        range={valueRange}
        step={sliderStep}
        allowOverlap={allowOverlap}
        values={held}
        toText={(value) => `${numberFormatter(value)} ${label}`.trim()}
        onMove={hold}
        onEnd={finish}
      />
      <View style={styles.fields}>
        <RangeField {...field} name="fra" value={low} onCommit={(value) => finish([value, high], 'low')} />
        <View style={styles.dash} />
        <RangeField
          {...field}
          name="til"
          value={high}
          prefix={maxValuePrefix}
          onCommit={(value) => finish([low, value], 'high')}
        />
      </View>
    </View>
  );
}

export default InputRangeFilter;

const styles = StyleSheet.create({
  filter: { gap: SPACING.lg },
  fields: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  dash: { width: 18, height: 2, backgroundColor: COLORS.content.primary },
});
