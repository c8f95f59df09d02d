import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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
  /** Told which picture was in sight, or their number by a press on what else there is to see. */
  onPress?: (index: number) => void;
  onError?: (url: string) => void;
};

export const SWIPEABLE_IMAGE_HEIGHT_MOBILE = 296;
export const SWIPEABLE_IMAGE_HEIGHT_TABLET = 434;

const DETAILS: { [icon in IconName]?: string } = { Floorplan: 'Se plantegninger' };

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
  const open = onPress && ((first: number) => () => onPress(first));
  const openFromBadge = isIncomplete ? undefined : open;
  const count = `${shownIndex + 1}/${images.length}`;
  return (
    <View>
      <PicturePager
        urls={images}
        width={width}
        height={isTablet ? SWIPEABLE_IMAGE_HEIGHT_TABLET : SWIPEABLE_IMAGE_HEIGHT_MOBILE}
        index={shownIndex}
        onIndexChange={setIndex}
        onPress={open?.(shownIndex)}
        onError={onError}
      />
      <View style={styles.footer}>
        <View style={styles.start}>{children}</View>
        <View style={styles.badges}>
          {detailIcons.map((name, position) => (
            <Badge
              // biome-ignore lint/suspicious/noArrayIndexKey: the same icon may stand there twice
              key={`${position} ${name}`}
              label={DETAILS[name]}
              icon={name}
              // They follow the pictures.
              onPress={openFromBadge?.(images.length)}
            />
          ))}
          <Badge
            label={`${count}, se alle billeder`}
            icon="Images"
            style={[styles.counter, isIncomplete && styles.hidden]}
            onPress={openFromBadge?.(shownIndex)}
          >
            <Text style={styles.count}>{count}</Text>
          </Badge>
        </View>
      </View>
    </View>
  );
}

export default SwipeableImages;

type BadgeProps = {
  label?: string;
  icon: IconName;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  children?: ReactNode;
};

function Badge({ label, icon, style, onPress, children }: BadgeProps) {
  const look = [styles.badge, style];
  const content = (
    <>
      <Icon name={icon} size="sm" style={styles.icon} />
      {children}
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <PressArea aria-label={label} reach={SPACING.xs / 2} style={look} onPress={onPress}>
      {content}
    </PressArea>
  );
}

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
