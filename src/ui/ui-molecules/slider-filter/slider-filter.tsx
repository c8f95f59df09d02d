import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';
import { RangeSlider } from '../range-slider/range-slider';
import type { Pair } from '../range-slider/slider-values';
import { useHeldValues } from '../range-slider/use-held-values';

export type SliderFilterProps = {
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
  const [held, hold] = useHeldValues(values);
  const [low, high] = held;
  const isOrMore = maxIsOrMoreValue && high === valueRange[1];
  return (
    <View style={componentWidth !== undefined && { width: componentWidth }}>
      <View aria-hidden style={styles.values}>
        <Text style={styles.value}>{low}</Text>
        <Text style={styles.value}>{isOrMore ? `+${high}` : high}</Text>
      </View>
      <RangeSlider
        name={name}
        range={valueRange}
        allowOverlap
        values={held}
        onMove={hold}
        onEnd={(chosen) => {
          hold(chosen);
          onFinishValueChange(chosen);
        }}
      />
    </View>
  );
}

export default SliderFilter;

const styles = StyleSheet.create({
  values: { flexDirection: 'row', justifyContent: 'space-between' },
  value: { ...TYPE.lead, color: COLORS.content.primary },
});
