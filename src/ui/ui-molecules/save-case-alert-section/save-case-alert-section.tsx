import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/ui-atoms/button/button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export function SaveCaseAlertSection({ onSave }: { onSave: () => void }) {
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.text}>Gem boligen og få besked når denne bolig kommer til salg</Text>
        <Icon name="Notifications" size="lg" style={styles.icon} />
      </View>
      <Button variant="secondary" onPress={onSave}>
        Gem bolig
      </Button>
    </View>
  );
}

export default SaveCaseAlertSection;

const styles = StyleSheet.create({
  card: {
    gap: SPACING.md,
    padding: SPACING.lg,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.bg.tag,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  text: { ...TYPE.lead, flex: 1, fontWeight: 'bold', color: COLORS.content.primary },
  icon: { color: COLORS.content.primary },
});
