import { StyleSheet, View } from 'react-native';
import { settings } from '@/settings';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { AlertModal } from '../alert-modal/alert-modal';

export type ExternalLinkModalProps = { isVisible: boolean; onOK: () => void; onCancel: () => void };

/** Warns before a link leaves the app. It opens nothing itself. */
export function ExternalLinkModal({ isVisible, onOK, onCancel }: ExternalLinkModalProps) {
  return (
    <AlertModal isVisible={isVisible} onOK={onOK} onCancel={onCancel}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.title}>Du forlader nu appen</Text>
          <Text style={styles.text}>{`Linket tager dig til en side på ${settings.webDomain}.`}</Text>
        </View>
        <Icon name="External" style={styles.icon} />
      </View>
    </AlertModal>
  );
}

export default ExternalLinkModal;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  texts: { flex: 1 },
  title: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  text: { ...TYPE.small, color: COLORS.content.secondary },
  icon: { color: COLORS.content.primary },
});
