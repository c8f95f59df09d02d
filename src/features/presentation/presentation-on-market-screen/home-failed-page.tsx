import { StyleSheet, View } from 'react-native';
import { statusBar } from '@/platform/status-bar/status-bar';
import { AddressPresentationHeader } from '@/ui/ui-molecules/address-presentation-header/address-presentation-header';
import { LoadFailed } from '@/ui/ui-molecules/load-failed/load-failed';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

type HomeFailedPageProps = { onClose: () => void; onTryAgain: () => void };

/** Stands in for the page of a home that is still there, though its record did not come. */
export function HomeFailedPage({ onClose, onTryAgain }: HomeFailedPageProps) {
  return (
    <View style={styles.page}>
      <View style={[styles.header, { marginTop: statusBar.getHeight() || SPACING.lg }]}>
        <AddressPresentationHeader onBack={onClose} />
      </View>
      <LoadFailed title="Vi kunne ikke hente boligen" onTryAgain={onTryAgain} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.bg.page },
  // As high as that of the page that is missing, so that the way back keeps its place.
  header: { justifyContent: 'center', height: 64 },
});
