import { StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';
import { useDimensions } from '@/platform/device/use-dimensions';
import { useObservable } from '@/state/use-observable';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import type { Pair, Thumb } from '../range-slider/slider-values';
import { RangeField, type RangeFieldProps } from './range-field';

type RangeFieldsProps = Pick<RangeFieldProps, 'label' | 'range' | 'unit' | 'prefix' | 'format'> & {
  held: Pair;
  moving$: Observable<Pair | undefined>;
  onCommit: (values: Pair, changed: Thumb) => void;
};

// The highest price has eleven characters, and two fields stand side by side.
const NARROW = 360;

/** Both ends of a range as numbers to type. They follow the thumbs of the slider above. */
export function RangeFields({ held, moving$, prefix, onCommit, ...field }: RangeFieldsProps) {
  const [moving] = useObservable(moving$, undefined);
  const [low, high] = moving ?? held;
  const isNarrow = useDimensions('window').width < NARROW;
  return (
    <View style={styles.fields}>
      <RangeField
        {...field}
        isNarrow={isNarrow}
        name="fra"
        value={low}
        onCommit={(value) => onCommit([value, high], 'low')}
      />
      <View style={[styles.dash, isNarrow && styles.shortDash]} />
      <RangeField
        {...field}
        isNarrow={isNarrow}
        name="til"
        value={high}
        prefix={prefix}
        onCommit={(value) => onCommit([low, value], 'high')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  dash: { width: 18, height: 2, backgroundColor: COLORS.content.primary },
  shortDash: { width: 10 },
});
