import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { backButton } from '@/platform/back-button/back-button';
import { device } from '@/platform/device/device';
import { useDimensions } from '@/platform/device/use-dimensions';
import { AboveKeyboard } from '@/platform/keyboard/above-keyboard';
import { INVISIBLE } from '@/ui/ui-atoms/behind/out-of-sight';
import { DOUBLE_TAP_MS } from '@/ui/ui-atoms/press-area/double-tap';
import { forgetPress } from '@/ui/ui-atoms/press-area/forget-press';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { FONT_SCALE } from '@/ui-assets/type';
import type { OpenSheet } from './open-sheets';
import { removeSheet } from './overlay';
import { takeFocus } from './take-focus';

const SETTLE = { duration: 350, easing: Easing.out(Easing.cubic) };
const LEAVE_MS = 220;
const BACKDROP_OPACITY = 0.5;
/** In such a window a dialog would begin below a toast, which may hide the button that closes it. */
const SHORT_WINDOW = 640 * FONT_SCALE;
const ROOM_FOR_TOAST = 84;
/** How far, or how fast, a sheet is pulled down by someone who wants it gone. */
const PULL_TO_CLOSE = 100;
const FLING_TO_CLOSE = 900;

/** One sheet or dialog with its backdrop: comes in, follows the finger, and leaves. */
export function SheetLayer({ sheet }: { sheet: OpenSheet }) {
  const { id, label, placement, content, onClose, onBackdropPress, canBePulled = false } = sheet;
  const { isLeaving, isWaiting = false } = sheet;
  const [isAway, setIsAway] = useState(false);
  const panel = useRef<ViewInstance>(null);
  const insets = useSafeAreaInsets();
  const isShort = useDimensions('window').height < SHORT_WINDOW;
  /** From 0, out of sight, to 1, in its place. */
  const presence = useSharedValue(0);
  const pulledBy = useSharedValue(0);
  /** 1 while the second tap of a double tap may still come. */
  const shield = useSharedValue(1);
  const size = useSharedValue(device.getWindowSize());

  useEffect(() => {
    if (!isLeaving) {
      presence.set(withTiming(1, SETTLE));
      shield.set(withDelay(DOUBLE_TAP_MS, withTiming(0, { duration: 0 })));
      if (panel.current) takeFocus(panel.current);
      return;
    }
    presence.set(withTiming(0, { duration: LEAVE_MS, easing: Easing.out(Easing.quad) }));
    const timer = setTimeout(() => (isWaiting ? setIsAway(true) : removeSheet(id)), DOUBLE_TAP_MS);
    return () => {
      clearTimeout(timer);
      setIsAway(false);
    };
  }, [id, isLeaving, isWaiting, presence, shield]);

  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (isLeaving) return;
    // Once, however often it is drawn anew: the newest listener is asked first, and that is what lies on top.
    return backButton.onPress(() => {
      close();
      return true;
    });
  }, [isLeaving]);

  const pull = usePanGesture({
    enabled: canBePulled && !isLeaving,
    // Two fingers enlarge a picture.
    maxPointers: 1,
    // Sideways moves belong to sliders and rows, upward ones to scrolling.
    activeOffsetY: 12,
    failOffsetY: -12,
    failOffsetX: [-16, 16],
    onActivate: () => scheduleOnRN(forgetPress),
    onUpdate: ({ translationY }) => {
      pulledBy.set(Math.max(0, translationY));
    },
    onDeactivate: ({ translationY, velocityY, canceled }) => {
      const isGoing = !canceled && (translationY > PULL_TO_CLOSE || velocityY > FLING_TO_CLOSE);
      // Whoever shows the sheet may keep it open. Then it returns a little later.
      pulledBy.set(isGoing ? withDelay(LEAVE_MS, withTiming(0, SETTLE)) : withTiming(0, SETTLE));
      if (isGoing && onClose) scheduleOnRN(onClose);
    },
  });

  const backdropStyle = useAnimatedStyle(() => ({
    opacity: BACKDROP_OPACITY * presence.get() * Math.max(0, 1 - pulledBy.get() / size.get().height),
  }));
  const panelStyle = useAnimatedStyle(() => {
    const away = 1 - presence.get();
    if (placement === 'center') return { opacity: presence.get(), transform: [{ scale: 1 - 0.06 * away }] };
    if (placement === 'full') return { opacity: presence.get(), transform: [{ translateY: pulledBy.get() }] };
    if (placement === 'right') return { transform: [{ translateX: away * size.get().width }] };
    return { transform: [{ translateY: away * size.get().height + pulledBy.get() }] };
  });
  const shieldStyle = useAnimatedStyle(() => ({ display: shield.get() > 0 ? 'flex' : 'none' }));

  return (
    <View
      role="dialog"
      aria-label={label}
      aria-modal
      aria-hidden={isLeaving}
      // Like the room around the panel, or phones would move the whole sheet to other views when it begins to leave.
      collapsable={false}
      // The second half of a double tap must not reach what lies below either.
      pointerEvents={isAway ? 'none' : isLeaving ? 'box-only' : 'auto'}
      // Its shadow would still be seen.
      style={[StyleSheet.absoluteFill, isAway && INVISIBLE]}
    >
      <Animated.View style={[styles.backdrop, backdropStyle]} />
      <PressArea
        // Those who can't see the backdrop have the sheet's own way out.
        testID="backdrop"
        aria-hidden
        tabIndex={-1}
        pressedStyle={null}
        style={StyleSheet.absoluteFill}
        onPress={onBackdropPress}
      />
      <AboveKeyboard
        collapsable={false}
        // In a browser, "box-none" would let the content be pressed again whatever stands around it.
        pointerEvents={isLeaving ? 'none' : 'box-none'}
        style={[
          styles.room,
          styles[placement],
          placement === 'center' && isShort && { paddingTop: insets.top + ROOM_FOR_TOAST },
        ]}
      >
        <GestureDetector gesture={pull}>
          <Animated.View
            ref={panel}
            tabIndex={-1}
            style={[styles.panel, panelStyle]}
            onLayout={({ nativeEvent }) => size.set(nativeEvent.layout)}
          >
            {content}
          </Animated.View>
        </GestureDetector>
      </AboveKeyboard>
      {/* The second tap of a double tap on what opens a sheet would close it again. */}
      <Animated.View aria-hidden style={[StyleSheet.absoluteFill, shieldStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.black },
  room: { flex: 1 },
  bottom: { justifyContent: 'flex-end' },
  right: { alignItems: 'flex-end', justifyContent: 'flex-end' },
  center: { alignItems: 'center', justifyContent: 'center', paddingVertical: SPACING.lg },
  full: {},
  panel: { maxWidth: '100%', maxHeight: '100%' },
});
