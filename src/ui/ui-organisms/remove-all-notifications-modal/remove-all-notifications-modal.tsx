import { StyleSheet } from 'react-native';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import { Button } from '@/ui/ui-atoms/button/button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export type RemoveAllNotificationsModalProps = {
  isVisible: boolean;
  onClose: () => void;
  onRemoveAllNotifications: () => void;
};

export function RemoveAllNotificationsModal({
  isVisible,
  onClose,
  onRemoveAllNotifications,
}: RemoveAllNotificationsModalProps) {
  const removeAll = () => {
    onRemoveAllNotifications();
    onClose();
  };
  return (
    <Sheet
      isVisible={isVisible}
      title="Fjern alle notifikationer"
      onTablet="card"
      onClose={onClose}
      actions={
        <Button variant="secondary" fullWidth onPress={removeAll}>
          Ja, fjern alle notifikationer
        </Button>
      }
    >
      <Text style={styles.question}>Er du sikker på du vil fjerne alle notifikationer?</Text>
    </Sheet>
  );
}

export default RemoveAllNotificationsModal;

const styles = StyleSheet.create({
  question: {
    ...TYPE.lead,
    marginTop: SPACING.xl,
    marginBottom: 64,
    fontWeight: 'bold',
    color: COLORS.content.primary,
  },
});
