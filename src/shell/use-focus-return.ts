import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { takeFocus } from '@/ui/hosts/sheet-host/take-focus';
import { lastPressed } from '@/ui/ui-atoms/press-area/last-pressed';

/** Before that, the screen reader looks for a place on the screen that is leaving. */
const AFTER_TRANSITION_MS = 600;

/** Whoever comes back to a screen goes on where they left it, such as on the card of the home they have seen. */
export function useFocusReturn() {
  const isFocused = useIsFocused();
  const left = useRef<ReturnType<typeof lastPressed>>(undefined);
  useEffect(() => {
    if (!isFocused) {
      left.current = lastPressed();
      return;
    }
    const timer = setTimeout(() => left.current && takeFocus(left.current), AFTER_TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [isFocused]);
  return useRef<ViewInstance>(null);
}
