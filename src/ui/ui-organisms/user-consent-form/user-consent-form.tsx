import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Spinner } from '@/ui/ui-atoms/spinner/spinner';
import { Switch } from '@/ui/ui-atoms/switch/switch';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export type ConsentItem = {
  label: string;
  value: boolean;
  /** The switch was moved, and follows as soon as that counts. */
  isUnderWay?: boolean;
  onChange: (value: boolean) => void;
};

type UserConsentFormProps = { title: string; consents: readonly ConsentItem[] };

export function UserConsentForm({ title, consents }: UserConsentFormProps) {
  return (
    <View style={styles.form}>
      <Heading level={2} style={styles.title}>
        {title}
      </Heading>
      <View style={styles.block}>
        {consents.map(({ label, value, isUnderWay, onChange }) => (
          <View key={label} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <View aria-live="polite">
              {isUnderWay && <Spinner aria-label="Opdaterer samtykke" color={COLORS.content.secondary} />}
            </View>
            <Switch aria-label={label} value={value} trackColor={TRACK_COLOR} onValueChange={onChange} />
          </View>
        ))}
      </View>
    </View>
  );
}

export default UserConsentForm;

const TRACK_COLOR = { true: COLORS.bg.btn, false: COLORS.border.subtle };

const styles = StyleSheet.create({
  form: { gap: SPACING.xs },
  title: { ...TYPE.small, fontWeight: 'bold', color: COLORS.content.primary },
  block: { gap: 1, overflow: 'hidden', borderRadius: CORNERS.medium },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.md,
    minHeight: 64,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    backgroundColor: COLORS.white,
  },
  label: { ...TYPE.body, flex: 1, color: COLORS.content.primary },
});
