import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { DOUBLE_TAP_MS } from '@/ui/ui-atoms/press-area/double-tap';

/** Whoever taps twice means what was there for the first tap, not what the next screen has in its place. */
export function useDoubleTapGuard(): ViewProps {
  const isFocused = useIsFocused();
  const shownAt = useRef(0);
  useEffect(() => {
    if (isFocused) shownAt.current = performance.now();
  }, [isFocused]);
  return {
    // By when the finger came down: a busy phone tells of it much later.
    onStartShouldSetResponderCapture: ({ timeStamp }) => timeStamp - shownAt.current < DOUBLE_TAP_MS,
  };
}
