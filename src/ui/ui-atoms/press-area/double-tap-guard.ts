import { useEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { DOUBLE_TAP_MS } from './double-tap';

/**
 * For a view that comes to hold or to cover something else whenever the given value changes. Whoever taps twice means what
 * was there for the first tap, not what has come in its place.
 */
export function useDoubleTapGuard(now: unknown): ViewProps {
  const shownAt = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them begins anew
  useEffect(() => {
    shownAt.current = performance.now();
  }, [now]);
  return {
    // By when the finger came down: a busy phone tells of it much later.
    onStartShouldSetResponderCapture: ({ timeStamp }) => timeStamp - shownAt.current < DOUBLE_TAP_MS,
  };
}
