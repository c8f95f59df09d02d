import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import { SheetActions } from '@/ui/hosts/sheet/sheet-actions';
import { Button } from '@/ui/ui-atoms/button/button';
import { SPACING } from '@/ui-assets/spacing';

export type FilteringModalProps = {
  isVisible: boolean;
  hits: number;
  loadingResults: boolean;
  children: ReactNode;
  onClose: () => void;
  onSearch: () => void;
  onReset: () => void;
};

/** The frame of the search filters. */
export function FilteringModal({
  isVisible,
  hits,
  loadingResults,
  children,
  onClose,
  onSearch,
  onReset,
}: FilteringModalProps) {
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
          <Button variant="secondary" loading={loadingResults} onPress={onSearch}>
            {`Vis ${formatNumber(hits)} resultater`}
          </Button>
        </SheetActions>
      }
    >
      <View style={styles.filters}>{children}</View>
    </Sheet>
  );
}

export default FilteringModal;

const styles = StyleSheet.create({
  filters: { paddingVertical: SPACING.md },
});
