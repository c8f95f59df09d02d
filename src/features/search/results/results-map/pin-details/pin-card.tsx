import { StyleSheet } from 'react-native';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useDimensions } from '@/platform/device/use-dimensions';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { usePinImageHeight } from '@/ui/ui-organisms/pins-panel/use-pin-image-height';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { isOnMarket, type PinnedHome } from './pinned-home';

const WIDTH_ON_TABLET = 300;
const ROOMY_FROM_WIDTH = 350;

/** The only home at its place. */
export function PinCard({ pin }: { pin: PinnedHome }) {
  const isRoomy = useDimensions('window').width >= ROOMY_FROM_WIDTH;
  const onPhone = isRoomy ? styles.roomy : styles.compact;
  return (
    <HomeCard
      home={pin}
      canBeSaved={isOnMarket(pin)}
      imageHeight={usePinImageHeight()}
      width={isTablet ? WIDTH_ON_TABLET : undefined}
      style={isTablet ? styles.onTablet : onPhone}
    />
  );
}

const styles = StyleSheet.create({
  onTablet: { paddingHorizontal: SPACING.md },
  roomy: { paddingHorizontal: SPACING.lg, backgroundColor: COLORS.white },
  compact: { paddingHorizontal: SPACING.sm, backgroundColor: COLORS.white },
});
