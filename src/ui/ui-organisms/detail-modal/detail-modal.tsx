import { StyleSheet, View } from 'react-native';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import { SheetActions } from '@/ui/hosts/sheet/sheet-actions';
import { Button } from '@/ui/ui-atoms/button/button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

export type DetailItem = { label: string; value: string };
export type DetailModalProps = { isVisible: boolean; details: readonly DetailItem[]; onClose: () => void };

export function DetailModal({ isVisible, details, onClose }: DetailModalProps) {
  return (
    <Sheet
      isVisible={isVisible}
      title="Detaljer"
      height="tall"
      panelMinWidth={400}
      isDivided={false}
      onClose={onClose}
      onBackdropPress={onClose}
      actions={
        <SheetActions text="Luk" onPressText={onClose}>
          <View style={styles.ok}>
            <Button variant="secondary" onPress={onClose}>
              Ok
            </Button>
          </View>
        </SheetActions>
      }
    >
      {details.map(({ label, value }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two details may have the same label
        <View key={index} style={[styles.row, index < details.length - 1 && styles.lineBelow]}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </Sheet>
  );
}

export default DetailModal;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    // Long values stand below their label on small phones.
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: SPACING.md,
    minHeight: 64,
    paddingVertical: SPACING.xs,
  },
  lineBelow: { borderBottomWidth: 1, borderColor: COLORS.border.subtle },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: COLORS.content.secondary },
  value: {
    flexShrink: 1,
    marginLeft: 'auto',
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    textAlign: 'right',
    color: COLORS.content.primary,
  },
  ok: { alignSelf: 'flex-end', minWidth: 64 },
});
