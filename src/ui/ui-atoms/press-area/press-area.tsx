import '@/ui-assets/focus-ring';
import { useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { hasLeftSince } from '@/platform/last-leaving';
import { DOUBLE_TAP_MS, notePress } from './double-tap';
import { keyPresses } from './key-presses';
import { notePressed } from './last-pressed';

export type PressAreaProps = Omit<PressableProps, 'style' | 'onPress' | 'hitSlop'> & {
  style?: StyleProp<ViewStyle>;
  /** The look while a finger rests on it; dimmed unless given. */
  pressedStyle?: StyleProp<ViewStyle>;
  /**
   * How far touches count beyond the drawn edges, so that small controls reach 44 points. Browsers ignore it:
   * they find the nearest control to a finger by themselves.
   */
  reach?: number;
  /** Whatever can come to do something else needs it: a double tap is known by the name that changed between its halves. */
  'aria-label'?: string;
  onPress?: () => void;
};

// Whoever begins to scroll touches something too. Only a finger that rests there presses it.
const PRESS_DELAY_MS = 90;
const PRESS_DELAY = { unstable_pressDelay: PRESS_DELAY_MS, delayPressIn: PRESS_DELAY_MS };

/** For what others do otherwise: keys and screen readers pass over it, but not over what it holds. */
export const FOR_FINGERS_ONLY = { role: 'none', accessible: false, tabIndex: -1 } as const;

/** What every pressable thing of the kit is made of: role, pressed look, touch area and keys. */
export function PressArea({
  role = 'button',
  style,
  pressedStyle = styles.pressed,
  reach = 0,
  disabled,
  onPress,
  children,
  ...rest
}: PressAreaProps) {
  const label = rest['aria-label'];
  const last = useRef({ label, madeAt: Number.NEGATIVE_INFINITY, handledAt: 0 });
  const press = (madeAt = performance.now()) => {
    const { label: lastLabel, madeAt: lastMadeAt, handledAt } = last.current;
    // Whoever taps twice means what the first tap met: a heart that saves must not ask next whether to remove. And
    // where that tap has led out of the app, once is enough.
    const isDoubleTap = Math.abs(madeAt - lastMadeAt) < DOUBLE_TAP_MS;
    if (isDoubleTap && (label !== lastLabel || hasLeftSince(handledAt))) return;
    last.current = { label, madeAt, handledAt: performance.now() };
    notePress(madeAt);
    onPress?.();
  };
  const pressAndNote = (event?: GestureResponderEvent) => {
    if (event) notePressed(event.currentTarget as ViewInstance);
    // When the finger did it: a busy device handles both taps of a double tap much later, and far apart.
    press(event?.timeStamp);
  };
  return (
    <Pressable
      {...PRESS_DELAY}
      {...rest}
      {...(!disabled && keyPresses(role, press))}
      role={role}
      disabled={disabled}
      hitSlop={reach}
      style={({ pressed }) => [style, pressed && pressedStyle]}
      onPress={pressAndNote}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
});
