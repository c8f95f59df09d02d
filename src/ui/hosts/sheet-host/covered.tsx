import { View } from 'react-native';
import type { CoveredProps } from './covered.types';

/** While a sheet lies over its children, screen readers pass them by. */
export function Covered({ isCovered, style, children }: CoveredProps) {
  return (
    // Collapsable, it would have a view of its own only while it is hidden: phones would take all that it holds off the
    // window to put it into that view, and Android builds screens and maps anew each time.
    <View collapsable={false} aria-hidden={isCovered} pointerEvents="box-none" style={style}>
      {children}
    </View>
  );
}
