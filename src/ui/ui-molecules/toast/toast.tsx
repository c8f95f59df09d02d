import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { SlideInRight, SlideOutLeft } from 'react-native-reanimated';
import { FlashMessageType, FlashMessageVariant } from '@/domain/shared-constants/flash-message';
import { isIOS } from '@/foundation/mobile-utils/platform-flags';
import { Picture } from '@/platform/picture/picture';
import { FOR_FINGERS_ONLY, PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type ToastProps = {
  title: string;
  message: string;
  /** The name of what it speaks of. */
  subject?: string;
  type?: FlashMessageType;
  variant?: FlashMessageVariant;
  imageUrl?: string;
  /** Nothing but a press takes it away. */
  isLasting?: boolean;
  /** By a press anywhere on the toast. */
  onClose?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

const DELAY_MS = 100;

export function Toast({
  title,
  message,
  subject = '',
  type = FlashMessageType.Info,
  variant = FlashMessageVariant.Generic,
  imageUrl,
  isLasting = false,
  onClose,
  onLayout,
}: ToastProps) {
  useEffect(() => {
    // Elsewhere screen readers notice new toasts by themselves.
    if (isIOS)
      AccessibilityInfo.announceForAccessibility([title, subject, message].filter(Boolean).join('. '));
  }, [title, subject, message]);

  const content =
    variant === FlashMessageVariant.Favorites ? (
      <>
        <View style={styles.pictureFrame}>
          {imageUrl && <Picture source={imageUrl} alt="" style={styles.picture} />}
        </View>
        <View style={styles.texts}>
          <Text style={styles.quiet}>{title}</Text>
          <Text style={styles.quiet}>{message}</Text>
        </View>
      </>
    ) : (
      <>
        {MARKS[type]}
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {subject.length > 0 && (
            <Text numberOfLines={1} style={styles.subject}>
              {subject}
            </Text>
          )}
          {message.length > 0 && <Text style={styles.quiet}>{message}</Text>}
        </View>
      </>
    );
  const closeLabel = [title, subject, message, 'Luk'].filter(Boolean).map(withoutStop).join('. ');
  return (
    <Animated.View
      entering={SlideInRight.delay(DELAY_MS)}
      exiting={SlideOutLeft.delay(DELAY_MS)}
      style={styles.card}
      onLayout={onLayout}
    >
      <PressArea
        // A toast that goes by itself is in nobody's way but that of a finger.
        {...(isLasting ? { 'aria-label': closeLabel } : FOR_FINGERS_ONLY)}
        style={styles.row}
        onPress={onClose}
      >
        {content}
        {isLasting && <Icon name="Close" size="sm" style={styles.close} />}
      </PressArea>
    </Animated.View>
  );
}

export default Toast;

function withoutStop(text: string) {
  return text.replace(/\.$/, '');
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 560,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, padding: SPACING.sm },
  texts: { flex: 1 },
  title: { ...TYPE.small, fontWeight: 'bold', color: COLORS.content.primary },
  subject: { ...TYPE.small, color: COLORS.content.primary },
  quiet: { ...TYPE.small, color: COLORS.content.tertiary },
  pictureFrame: {
    overflow: 'hidden',
    width: 42,
    height: 42,
    borderRadius: CORNERS.small,
    backgroundColor: COLORS.bg.subtle,
  },
  picture: { width: 42, height: 42 },
  close: { color: COLORS.content.tertiary },
  bar: { alignSelf: 'stretch', width: 2, backgroundColor: COLORS.content.primary },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.content.primary,
  },
  exclamation: { ...TYPE.body, fontWeight: 'bold', color: COLORS.white },
});

const BAR = <View style={styles.bar} />;

const MARKS = {
  info: BAR,
  warning: BAR,
  success: <Icon name="Success" />,
  error: (
    <View style={styles.badge}>
      <Text style={styles.exclamation}>!</Text>
    </View>
  ),
} satisfies Record<FlashMessageType, ReactNode>;
