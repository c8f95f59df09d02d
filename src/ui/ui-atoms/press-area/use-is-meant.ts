import { useEffect, useRef } from 'react';
import { DOUBLE_TAP_MS, isMeantForBefore } from './double-tap';

/**
 * For buttons below which something else comes to stand, or that begin to do something else. Tells of the press that is being
 * handled whether it means what is there now.
 */
export function useIsMeant(now: unknown, doubleTapMs = DOUBLE_TAP_MS): () => boolean {
  const shownAt = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them begins anew
  useEffect(() => {
    shownAt.current = performance.now();
  }, [now]);
  return () => !isMeantForBefore(shownAt.current, doubleTapMs);
}
