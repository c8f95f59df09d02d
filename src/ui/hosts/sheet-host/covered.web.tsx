import { useEffect, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import type { CoveredProps } from './covered.types';
import { type FocusPlace, focusPlaceOf, goBackTo } from './focus-place';

/** While a sheet lies over its children, neither keys nor screen readers reach them; then the focus comes back. */
export function Covered({ isCovered, style, children }: CoveredProps) {
  const ref = useRef<ViewInstance>(null);
  const place = useRef<FocusPlace>([]);

  // Not in a clean-up: React puts the focus back to where it was before those.
  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    element.inert = isCovered;
    if (!isCovered) goBackTo(place.current);
    else if (!element.contains(document.activeElement)) place.current = [];
  }, [isCovered]);

  useEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    const remember = ({ target }: FocusEvent) => {
      place.current = focusPlaceOf(target as Element);
    };
    // What was pressed may go away, and the browser would begin at the top of the page again.
    const changes = new MutationObserver(() => {
      const isLost = document.activeElement === document.body && place.current[0]?.isConnected === false;
      if (isLost) goBackTo(place.current);
    });
    element.addEventListener('focusin', remember);
    changes.observe(element, { childList: true, subtree: true });
    return () => {
      element.removeEventListener('focusin', remember);
      changes.disconnect();
    };
  }, []);

  return (
    <View ref={ref} pointerEvents="box-none" style={style}>
      {children}
    </View>
  );
}
