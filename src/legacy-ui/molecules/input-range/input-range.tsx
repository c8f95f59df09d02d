import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { formatNumber, toNumber } from '@/domain/shared-formatters/format-number';
import { TextInput } from '@/ui/ui-atoms/text-input/text-input';
import { useSteadyCaret } from '@/ui/ui-molecules/input-range-filter/steady-caret';
import type { Pair } from '@/ui/ui-molecules/range-slider/slider-values';
import { useHeldValues } from '@/ui/ui-molecules/range-slider/use-held-values';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { locale } from '../../da';
import { colors } from '../../tokens/colors';
import { fontSizes, rounded, spacings } from '../../tokens/sizes';

export type InputRangeProps = {
  /** What both numbers are about. */
  'aria-label': string;
  values: readonly [min?: number | null, max?: number | null];
  /** The unit after each number. */
  format: string;
  /** Told when a field is left. An empty field is 0. */
  onValueChange?: (values: Pair) => void;
  inputStyles?: StyleProp<TextStyle>;
};

/** The smallest and the largest number that will do, to type. */
export function InputRange({
  'aria-label': label,
  values,
  format,
  onValueChange,
  inputStyles,
}: InputRangeProps) {
  const { held, hold } = useHeldValues([values[0] ?? 0, values[1] ?? 0]);
  const [min, max] = held;
  const field = { name: label, unit: format, style: inputStyles, onLeave: () => onValueChange?.(held) };
  return (
    <View style={styles.row}>
      <NumberField
        {...field}
        hint={locale.filters.options.min}
        value={min}
        onChange={(next) => hold([next, max])}
      />
      <View style={styles.dash} />
      <NumberField {...field} hint="Max." value={max} onChange={(next) => hold([min, next])} />
    </View>
  );
}

type NumberFieldProps = {
  name: string;
  hint: string;
  unit: string;
  value: number;
  style?: StyleProp<TextStyle>;
  onChange: (value: number) => void;
  onLeave: () => void;
};

function NumberField({ name, hint, unit, value, style, onChange, onLeave }: NumberFieldProps) {
  const steadyCaret = useSteadyCaret();
  return (
    <View style={styles.field}>
      {value === 0 && <MobileUiText type="small">{hint}</MobileUiText>}
      <TextInput
        {...steadyCaret}
        aria-label={`${name} ${hint}`}
        value={value === 0 ? '' : formatNumber(value)}
        inputMode="numeric"
        returnKeyType="done"
        allowFontScaling={false}
        style={[styles.input, style]}
        onChangeText={(text) => onChange(toNumber(text))}
        onBlur={onLeave}
      />
      <MobileUiText type="small">{unit}</MobileUiText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.micro,
    width: '48%',
    paddingHorizontal: spacings.mini,
    borderWidth: 1,
    borderColor: colors.grays[300],
    borderRadius: rounded.base,
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: TOUCH_TARGET,
    fontSize: fontSizes.normal,
    fontWeight: 'bold',
    textAlign: 'right',
  },
  dash: { width: '2%', height: 1, backgroundColor: colors.grays[300] },
});
