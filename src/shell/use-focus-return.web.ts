import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { type FocusPlace, focusPlaceOf, goBackTo } from '@/ui/hosts/sheet-host/focus-place';

/**
 * Whoever comes back to a screen goes on where they left it, such as on the card of the home they have seen. A new
 * screen is read from its beginning.
 */
export function useFocusReturn() {
  const isFocused = useIsFocused();
  const view = useRef<ViewInstance>(null);
  const left = useRef<FocusPlace>([]);

  useEffect(() => {
    const screen = view.current as unknown as HTMLElement;
    const remember = ({ target }: FocusEvent) => {
      left.current = focusPlaceOf(target as Element);
    };
    screen.addEventListener('focusin', remember);
    return () => screen.removeEventListener('focusin', remember);
  }, []);

  useEffect(() => {
    const screen = view.current as unknown as HTMLElement;
    const active = document.activeElement;
    // Those who move through the tabs stay there.
    const isFree = !active || active === document.body || active.closest('[role="main"], main') !== null;
    if (!isFocused || !isFree || screen.contains(active)) return;
    goBackTo([...left.current, screen]);
  }, [isFocused]);
  return view;
}
