import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Modal, type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { isAndroid, isAndroidTablet } from '@/foundation/mobile-utils/platform-flags';
import { useDimensions } from '@/platform/device/use-dimensions';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { type Anchor, placeTooltip } from './place-tooltip';

type TooltipContainerProps = {
  title: string;
  body: string;
  visible?: boolean;
  placement?: 'top' | 'bottom';
  style?: StyleProp<ViewStyle>;
  onClose: () => void;
  /** What the tooltip points at. */
  children: ReactNode;
};

/** A screen that has just opened still moves. */
const MEASURE_AFTER_MS = 600;
const GAP = 16;
const ANDROID_PHONE_GAP = 32;

/** Explains a part of a screen, with an arrow that points at it. */
export function TooltipContainer({
  title,
  body,
  visible = false,
  placement = 'top',
  style,
  onClose,
  children,
}: TooltipContainerProps) {
  const wrapper = useRef<ViewInstance>(null);
  const [anchor, setAnchor] = useState<Anchor>();
  const window = useDimensions('window');

  useEffect(() => {
    const timer = setTimeout(() => {
      wrapper.current?.measure((_x, _y, width, height, pageX, pageY) => {
        setAnchor({ width, height, pageX, pageY });
      });
    }, MEASURE_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  const isMeasured = !!anchor && anchor.width > 0 && anchor.height > 0;
  const place = isMeasured && placeTooltip(anchor, window);
  const isOnTop = placement === 'top';
  const gapOnTop = isAndroid && !isAndroidTablet ? ANDROID_PHONE_GAP : GAP;
  return (
    <>
      {visible && (
        <Modal key={title} aria-label={title} transparent animationType="fade" onRequestClose={onClose}>
          {place ? (
            <View
              style={[
                styles.card,
                { left: place.left, width: place.width },
                isOnTop
                  ? { bottom: window.height - anchor.pageY + gapOnTop }
                  : { top: anchor.pageY + anchor.height + GAP },
              ]}
            >
              <View
                style={[styles.arrow, isOnTop ? styles.below : styles.above, { left: place.arrowLeft }]}
              />
              <View style={styles.texts}>
                <Text style={styles.title}>{title}</Text>
                <Text style={styles.body}>{body}</Text>
              </View>
              <PressArea aria-label="Luk" reach={12} onPress={onClose}>
                <Icon name="Close" size="custom" style={styles.close} />
              </PressArea>
            </View>
          ) : (
            // Nothing to see yet, but it covers the screen: nobody may be caught behind it.
            <PressArea aria-label="Luk" style={StyleSheet.absoluteFill} onPress={onClose} />
          )}
        </Modal>
      )}
      <View ref={wrapper} collapsable={false} style={style}>
        {children}
      </View>
    </>
  );
}

export default TooltipContainer;

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    flexDirection: 'row',
    gap: SPACING.sm,
    padding: SPACING.md,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
  arrow: {
    position: 'absolute',
    width: 16,
    height: 16,
    backgroundColor: COLORS.white,
    transform: [{ rotate: '45deg' }],
  },
  above: { top: -8 },
  below: { bottom: -8 },
  texts: { flex: 1, gap: SPACING.xxs },
  title: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  body: { ...TYPE.body, color: COLORS.content.secondary },
  close: { width: 20, height: 20, color: COLORS.content.primary },
});
