import { View } from 'react-native';
import type { CoveredProps } from './covered.types';

/** While a sheet lies over its children, screen readers pass them by. */
export function Covered({ isCovered, style, children }: CoveredProps) {
  return (
    <View aria-hidden={isCovered} pointerEvents="box-none" style={style}>
      {children}
    </View>
  );
}
