import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import { SheetActions } from '@/ui/hosts/sheet/sheet-actions';
import { SPACING } from '@/ui-assets/spacing';

export type FilteringSheetProps = {
  isVisible: boolean;
  /** Leads to the results. */
  mainAction: ReactNode;
  children: ReactNode;
  onClose: () => void;
  onReset: () => void;
};

/** The frame of the search filters. It stays as it is while its main action tells how many homes are left. */
export function FilteringSheet({ isVisible, mainAction, children, onClose, onReset }: FilteringSheetProps) {
  const { isTablet } = useDeviceInfo();
  return (
    <Sheet
      isVisible={isVisible}
      title="Filtre"
      height="full"
      onClose={onClose}
      onBackdropPress={isTablet ? onClose : undefined}
      actions={
        <SheetActions text="Nulstil filtre" onPressText={onReset}>
          {mainAction}
        </SheetActions>
      }
    >
      <View style={styles.filters}>{children}</View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  filters: { paddingVertical: SPACING.md },
});
