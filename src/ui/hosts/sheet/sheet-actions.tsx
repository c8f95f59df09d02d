import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type SheetActionsProps = {
  /** The quiet action at the left. */
  text?: string;
  onPressText?: () => void;
  /** The main action. It takes the rest of the row. */
  children: ReactNode;
};

export function SheetActions({ text, onPressText, children }: SheetActionsProps) {
  return (
    <View style={styles.row}>
      {text && (
        <PressArea style={styles.quiet} onPress={onPressText}>
          <Text style={styles.text}>{text}</Text>
        </PressArea>
      )}
      <View style={styles.main}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The main action may say something above its button.
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACING.lg },
  quiet: { justifyContent: 'center', minWidth: TOUCH_TARGET, minHeight: 48 },
  text: { ...TYPE.small, fontWeight: 'bold', color: COLORS.content.primary },
  main: { flex: 1 },
});
