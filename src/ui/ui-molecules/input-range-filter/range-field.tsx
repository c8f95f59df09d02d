import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { FOR_FINGERS_ONLY, PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { TextInput } from '@/ui/ui-atoms/text-input/text-input';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';
import type { Pair } from '../range-slider/slider-values';
import { useSteadyCaret } from './steady-caret';
import { useTypedNumber } from './use-typed-number';

export type RangeFieldProps = {
  /** Which end it is. */
  name: 'fra' | 'til';
  /** What both ends are about. */
  label: string;
  value: number;
  range: Pair;
  unit: string;
  /** Before the largest number. */
  prefix?: string;
  /** There is little room beside the other end. */
  isNarrow: boolean;
  format: (value: number) => string;
  onCommit: (value: number) => void;
};

/** One end of a range as a number to type. It is taken over after a pause, by the Enter key and when the field is left. */
export function RangeField(props: RangeFieldProps) {
  const { name, label, value, range, unit, prefix = '', isNarrow, format } = props;
  const input = useRef<TextInputInstance>(null);
  const steadyCaret = useSteadyCaret();
  const [isFocused, setIsFocused] = useState(false);
  const typed = useTypedNumber(props);
  return (
    <PressArea
      // The number in it has a name and can be reached by itself.
      {...FOR_FINGERS_ONLY}
      pressedStyle={null}
      style={[styles.field, isNarrow && styles.narrowField, isFocused && styles.focused]}
      onPress={() => input.current?.focus()}
    >
      <Text style={styles.name}>{name}</Text>
      <View style={styles.row}>
        <TextInput
          {...steadyCaret}
          ref={input}
          aria-label={`${label} ${name}`}
          value={typed.text ?? (value === range[1] ? prefix : '') + format(value)}
          inputMode="numeric"
          returnKeyType="done"
          selectTextOnFocus
          maxFontSizeMultiplier={TIGHT_FONT_SCALE}
          style={[styles.number, isNarrow && styles.narrowText]}
          onFocus={() => setIsFocused(true)}
          onChangeText={typed.type}
          // In browsers the Enter key leaves the field where it is.
          onSubmitEditing={typed.commit}
          onBlur={() => {
            setIsFocused(false);
            typed.commit();
          }}
        />
        {unit !== '' && (
          <Text maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={[styles.unit, isNarrow && styles.narrowText]}>
            {unit}
          </Text>
        )}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: 56,
    paddingHorizontal: SPACING.xs,
    paddingTop: 6,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  narrowField: { paddingHorizontal: 6 },
  focused: { borderColor: COLORS.content.primary },
  name: { ...TYPE.caption, color: COLORS.content.secondary },
  row: { flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: SPACING.xxs },
  number: { flex: 1, minWidth: 0, padding: 0, fontSize: 14, textAlign: 'right' },
  unit: { ...TYPE.body, color: COLORS.content.primary },
  narrowText: { fontSize: 12 },
});
