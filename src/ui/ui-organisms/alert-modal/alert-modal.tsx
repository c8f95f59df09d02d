/*
 * Shows the caller's children in a `Dialog` with an Ok button and a cancel control below them. It
 * keeps no state: a press only runs `onOK` or `onCancel`, and the dialog stays up until the caller
 * passes `isVisible` as false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { Button } from '@/ui/ui-atoms/button/button';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type AlertModalProps = {
  isVisible: boolean;
  children?: ReactNode;
  /**
   * Without a handler its control is still drawn, but a press has nothing to run.
   */
  onOK?: () => void;
  onCancel?: () => void;
};

/** Asks a question that only its two controls answer. */
export function AlertModal({ isVisible, children, onOK, onCancel }: AlertModalProps) {
  return (
    <Dialog isVisible={isVisible} label="Bekræft" style={styles.content}>
      {children}
      <View style={styles.actions}>
        <Button variant="secondary" onPress={onOK}>
          Ok
        </Button>
        <PressArea style={styles.cancel} onPress={onCancel}>
          <Text style={styles.cancelText}>Annuller</Text>
        </PressArea>
      </View>
    </Dialog>
  );
}

export default AlertModal;

/**
 * The cancel control is bare text, so `TOUCH_TARGET` gives it the height that a finger needs.
 */
const styles = StyleSheet.create({
  content: { gap: SPACING.lg },
  actions: { flexDirection: 'row', alignItems: 'center', gap: SPACING.lg },
  cancel: { justifyContent: 'center', minHeight: TOUCH_TARGET },
  cancelText: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
});
