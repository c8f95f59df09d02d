import { StyleSheet, type TextInputProps, View } from 'react-native';
import { Text } from '@/ui/ui-atoms/text/text';
import { TextInput } from '@/ui/ui-atoms/text-input/text-input';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type LabelledFieldProps = TextInputProps & { label: string };

export function LabelledField({ label, ...input }: LabelledFieldProps) {
  return (
    <View style={styles.column}>
      <Text style={styles.label}>{label}</Text>
      <TextInput {...input} aria-label={label} autoCorrect={false} style={styles.field} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: SPACING.xxs },
  label: { ...TYPE.small, color: COLORS.content.tertiary },
  field: {
    // Smaller letters make iPhones zoom into the browser's page.
    fontSize: 16,
    height: 48,
    paddingHorizontal: SPACING.md,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
  },
});
