import { useEffect } from 'react';
import type { ViewProps } from 'react-native';

/**
 * For a view that comes to hold or to cover something else whenever the given value changes. Whoever taps twice means what
 * was there for the first tap, not what has come in its place.
 */
export function useDoubleTapGuard(now: unknown): ViewProps {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them begins anew
  useEffect(() => {
    const tapped = new AbortController();
    const swallowSecond = (event: MouseEvent) => {
      if (event.detail > 1) event.stopPropagation();
      // From here on a double tap is one on what is shown now.
      else tapped.abort();
    };
    window.addEventListener('click', swallowSecond, { capture: true, signal: tapped.signal });
    return () => tapped.abort();
  }, [now]);
  return {};
}
