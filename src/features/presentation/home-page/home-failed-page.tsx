import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/ui/ui-molecules/load-failed/load-failed';
import { COLORS } from '@/ui-assets/colors';
import { SolidHeader } from './solid-header';

type HomeFailedPageProps = { onClose: () => void; onTryAgain: () => void };

/** Stands in for the page of a home that is still there, though its record did not come. */
export function HomeFailedPage({ onClose, onTryAgain }: HomeFailedPageProps) {
  return (
    <View style={styles.page}>
      <SolidHeader onBack={onClose} />
      <LoadFailed title="Vi kunne ikke hente boligen" onTryAgain={onTryAgain} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.bg.page } });
