import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useDimensions } from '@/platform/device/use-dimensions';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { PicturePager } from '../picture-pager/picture-pager';

type SwipeableImagesProps = {
  /** Addresses of the pictures. */
  images: readonly string[];
  /** Some pictures are still to come, so that nobody can tell how many there are. */
  isIncomplete?: boolean;
  /** Stands at the bottom left, over the pictures. */
  children?: ReactNode;
  /** What else there is to see, such as floor plans. */
  detailIcons?: readonly IconName[];
  /** Told which picture was in sight. */
  onPress?: (index: number) => void;
  onError?: (url: string) => void;
};

export const SWIPEABLE_IMAGE_HEIGHT_MOBILE = 296;
export const SWIPEABLE_IMAGE_HEIGHT_TABLET = 434;

/** The pictures at the top of a home's page. */
export function SwipeableImages({
  images,
  isIncomplete = false,
  children,
  detailIcons = [],
  onPress,
  onError,
}: SwipeableImagesProps) {
  const [index, setIndex] = useState(0);
  const { width } = useDimensions('window');
  // A page may put a single placeholder in the place of its pictures.
  const shownIndex = Math.max(0, Math.min(index, images.length - 1));
  const press = onPress && (() => onPress(shownIndex));
  const count = `${shownIndex + 1}/${images.length}`;
  const badges = (
    <>
      {detailIcons.map((name, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same icon may stand there twice
        <View key={`${position} ${name}`} style={styles.badge}>
          <Icon name={name} size="sm" style={styles.icon} />
        </View>
      ))}
      <View style={[styles.badge, styles.counter, isIncomplete && styles.hidden]}>
        <Icon name="Images" size="sm" style={styles.icon} />
        <Text style={styles.count}>{count}</Text>
      </View>
    </>
  );
  return (
    <View>
      <PicturePager
        urls={images}
        width={width}
        height={isTablet ? SWIPEABLE_IMAGE_HEIGHT_TABLET : SWIPEABLE_IMAGE_HEIGHT_MOBILE}
        index={shownIndex}
        onIndexChange={setIndex}
        onPress={press}
        onError={onError}
      />
      <View style={styles.footer}>
        <View style={styles.start}>{children}</View>
        {press && !isIncomplete ? (
          <PressArea aria-label={`${count}, se alle billeder`} style={styles.badges} onPress={press}>
            {badges}
          </PressArea>
        ) : (
          <View style={styles.badges}>{badges}</View>
        )}
      </View>
    </View>
  );
}

export default SwipeableImages;

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    right: SPACING.md,
    bottom: SPACING.md,
    left: SPACING.md,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: SPACING.xs,
    pointerEvents: 'box-none',
  },
  start: { flexShrink: 1, pointerEvents: 'box-none' },
  badges: { flexDirection: 'row', gap: SPACING.xs },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xxs,
    height: 32,
    paddingHorizontal: SPACING.xs,
    borderRadius: CORNERS.small,
    backgroundColor: 'rgba(23, 23, 23, 0.65)',
  },
  icon: { color: COLORS.white },
  // Wider only for a home of a hundred pictures.
  counter: { minWidth: 54, paddingHorizontal: SPACING.xxs },
  // It keeps its place, so that nothing jumps when the number is known.
  hidden: { opacity: 0 },
  count: { ...TYPE.small, minWidth: 20, textAlign: 'right', color: COLORS.white },
});
