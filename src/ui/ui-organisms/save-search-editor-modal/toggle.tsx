import { StyleSheet, View } from 'react-native';
import { Switch } from '@/ui/ui-atoms/switch/switch';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';

type ToggleProps = {
  label: string;
  value: boolean;
  /** It can only be switched off. */
  isLocked: boolean;
  onChange?: (isOn: boolean) => void;
};

export function Toggle({ label, value, isLocked, onChange }: ToggleProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Switch aria-label={label} value={value} disabled={isLocked && !value} onValueChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.md,
    minHeight: TOUCH_TARGET,
  },
  label: { flex: 1, fontSize: 16, lineHeight: 25, color: COLORS.content.primary },
});
