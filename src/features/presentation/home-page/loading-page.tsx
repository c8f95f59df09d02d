import { StyleSheet, View } from 'react-native';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { PageLoader } from '@/ui/ui-atoms/page-loader/page-loader';
import { AddressPresentationHeader } from '@/ui/ui-molecules/address-presentation-header/address-presentation-header';
import {
  SWIPEABLE_IMAGE_HEIGHT_MOBILE,
  SWIPEABLE_IMAGE_HEIGHT_TABLET,
} from '@/ui/ui-molecules/swipeable-images/swipeable-images';
import { AnimatedHeaderPage } from '@/ui/ui-organisms/animated-header-page/animated-header-page';
import { COLORS } from '@/ui-assets/colors';

/** Keeps the place of the pictures, and the way back, while nothing is known of a home yet. */
export function LoadingPage({ onClose }: { onClose: () => void }) {
  return (
    <View style={styles.screen}>
      <AnimatedHeaderPage transparent content={<AddressPresentationHeader onBack={onClose} />}>
        <View style={styles.picture} />
      </AnimatedHeaderPage>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <PageLoader />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  picture: {
    height: isTablet ? SWIPEABLE_IMAGE_HEIGHT_TABLET : SWIPEABLE_IMAGE_HEIGHT_MOBILE,
    backgroundColor: COLORS.content.greys11,
  },
});
