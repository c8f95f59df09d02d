import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ViewProps } from 'react-native';

/** Whoever taps twice means what was there for the first tap, not what the next screen has in its place. */
export function useDoubleTapGuard(): ViewProps {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const tapped = new AbortController();
    const swallowSecond = (event: MouseEvent) => {
      if (event.detail > 1) event.stopPropagation();
      // From here on a double tap is one on this screen.
      else tapped.abort();
    };
    window.addEventListener('click', swallowSecond, { capture: true, signal: tapped.signal });
    return () => tapped.abort();
  }, [isFocused]);
  return {};
}
