import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { Text } from '@/ui/ui-atoms/text/text';
import { AddressPresentationHeader } from '@/ui/ui-molecules/address-presentation-header/address-presentation-header';
import {
  SWIPEABLE_IMAGE_HEIGHT_MOBILE,
  SWIPEABLE_IMAGE_HEIGHT_TABLET,
} from '@/ui/ui-molecules/swipeable-images/swipeable-images';
import { AnimatedHeaderPage } from '@/ui/ui-organisms/animated-header-page/animated-header-page';
import { COLORS } from '@/ui-assets/colors';
import { MOTION } from '@/ui-assets/motion';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';

type HomePageProps = {
  isFavorite: boolean;
  /** What the header tells once the pictures are out of sight. */
  summary?: { title?: string; detail?: string };
  /** Stays below the page while it is scrolled. */
  footer?: ReactNode;
  /** The sections, from the pictures down. */
  children: ReactNode;
  onClose: () => void;
  onShare: () => void;
  onToggleFavorite: () => void;
  onHeaderTransparencyChange?: (isTransparent: boolean) => void;
};

const PICTURE_HEIGHT = isTablet ? SWIPEABLE_IMAGE_HEIGHT_TABLET : SWIPEABLE_IMAGE_HEIGHT_MOBILE;
const SOLID_HEADER_HEIGHT = 92;

/** What the pages of all homes share: a header that turns solid where the pictures end, and a bar at the foot. */
export function HomePage({
  isFavorite,
  summary,
  footer,
  children,
  onClose,
  onShare,
  onToggleFavorite,
  onHeaderTransparencyChange,
}: HomePageProps) {
  const [isHeaderTransparent, setIsHeaderTransparent] = useState(true);
  return (
    <View style={styles.screen}>
      <AnimatedHeaderPage
        transparent
        scrollOffset={PICTURE_HEIGHT - SOLID_HEADER_HEIGHT}
        onTransparencyChange={(isTransparent) => {
          setIsHeaderTransparent(isTransparent);
          onHeaderTransparencyChange?.(isTransparent);
        }}
        content={
          <AddressPresentationHeader
            isFavorite={isFavorite}
            onBack={onClose}
            onShare={onShare}
            onToggleFavorite={onToggleFavorite}
          >
            {summary && !isHeaderTransparent && <Summary {...summary} />}
          </AddressPresentationHeader>
        }
      >
        {children}
        <View style={styles.end} />
      </AnimatedHeaderPage>
      {footer}
    </View>
  );
}

function Summary({ title, detail }: NonNullable<HomePageProps['summary']>) {
  return (
    // Together with the ground of the header: until that is solid, the page shines through.
    <Animated.View entering={FadeIn.duration(MOTION.moveMs)} style={styles.middle}>
      <View style={styles.balance} />
      <View style={styles.texts}>
        <Text numberOfLines={1} maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.detail}>
          {detail}
        </Text>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  end: { height: SPACING.xl },
  // The buttons beside it hold white space enough, and a rent in large letters needs all the room there is.
  middle: { flexDirection: 'row', justifyContent: 'center', marginHorizontal: -SPACING.sm },
  // The header has one more button at its end. This keeps short texts in the middle, and makes room for long ones.
  balance: { width: 48, flexShrink: 1 },
  texts: { flexShrink: 0, maxWidth: '100%', alignItems: 'center' },
  title: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  detail: { ...TYPE.small, color: COLORS.content.secondary },
});
