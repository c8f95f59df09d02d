import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ViewProps } from 'react-native';

/** Longer than any system takes two clicks for a double one. */
const LONGEST_MS = 1000;

/** Whoever taps twice means what was there for the first tap, not what the next screen has in its place. */
export function useDoubleTapGuard(): ViewProps {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const shown = new AbortController();
    const swallowSecond = (event: MouseEvent) => {
      if (event.detail > 1) event.stopPropagation();
    };
    window.addEventListener('click', swallowSecond, { capture: true, signal: shown.signal });
    const timer = setTimeout(() => shown.abort(), LONGEST_MS);
    return () => {
      clearTimeout(timer);
      shown.abort();
    };
  }, [isFocused]);
  return {};
}
