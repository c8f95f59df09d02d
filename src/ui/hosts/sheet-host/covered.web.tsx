import { useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import type { CoveredProps } from './covered.types';

/** While a sheet lies over its children, neither keys nor screen readers reach them; then the focus comes back. */
export function Covered({ isCovered, style, children }: CoveredProps) {
  const ref = useRef<ViewInstance>(null);
  const focused = useRef<Element>(null);

  // Not in a clean-up: React puts the focus back to where it was before those.
  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    element.inert = isCovered;
    if (isCovered) {
      focused.current = document.activeElement;
    } else if (focused.current instanceof HTMLElement && element.contains(focused.current)) {
      focused.current.focus({ preventScroll: true });
    }
  }, [isCovered]);

  return (
    <View ref={ref} pointerEvents="box-none" style={style}>
      {children}
    </View>
  );
}
