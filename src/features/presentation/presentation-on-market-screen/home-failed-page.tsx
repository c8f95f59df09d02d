import { StyleSheet, View } from 'react-native';
import { statusBar } from '@/platform/status-bar/status-bar';
import { Button } from '@/ui/ui-atoms/button/button';
import { AddressPresentationHeader } from '@/ui/ui-molecules/address-presentation-header/address-presentation-header';
import { IllustratedIntroduction } from '@/ui/ui-molecules/illustrated-introduction/illustrated-introduction';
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
      <IllustratedIntroduction
        illustration="no_connection"
        width={112}
        height={112}
        title="Vi kunne ikke hente boligen"
        text="Der skete desværre en fejl. Prøv igen om lidt."
      >
        <View style={styles.action}>
          <Button variant="secondary" onPress={onTryAgain}>
            Prøv igen
          </Button>
        </View>
      </IllustratedIntroduction>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.bg.page },
  // As high as that of the page that is missing, so that the way back keeps its place.
  header: { justifyContent: 'center', height: 64 },
  action: { marginTop: SPACING.lg },
});
