import { StyleSheet, View } from 'react-native';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import { SheetActions } from '@/ui/hosts/sheet/sheet-actions';
import { Button } from '@/ui/ui-atoms/button/button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

export type ConfirmationModalProps = {
  isVisible: boolean;
  title: string;
  body: string;
  confirmText: string;
  cancelText?: string;
  onConfirm: () => void;
  onCancel: () => void;
  onClose: () => void;
};

export function ConfirmationModal({
  isVisible,
  title,
  body,
  confirmText,
  cancelText = 'Annuller',
  onConfirm,
  onCancel,
  onClose,
}: ConfirmationModalProps) {
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      onClose={onClose}
      onBackdropPress={onClose}
      actions={
        <SheetActions text={cancelText} onPressText={onCancel}>
          <Button variant="secondary" onPress={onConfirm}>
            {confirmText}
          </Button>
        </SheetActions>
      }
    >
      <View style={styles.body}>
        <Text style={styles.text}>{body}</Text>
      </View>
    </Sheet>
  );
}

export default ConfirmationModal;

const styles = StyleSheet.create({
  body: { minHeight: 194, paddingVertical: SPACING.lg },
  text: { fontSize: 16, lineHeight: 25, color: COLORS.content.secondary },
});
