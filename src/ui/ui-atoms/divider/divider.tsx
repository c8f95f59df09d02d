/*
 * Draws a horizontal line across its parent. With the defaults it takes 65 units of height: 32
 * above, 1 for the line and 32 below.
 */
import { View } from 'react-native';
import { COLORS } from '@/ui-assets/colors';

type DividerProps = { size?: number; gap?: number };

export function Divider({ size = 1, gap = 32 }: DividerProps) {
  return (
    <View
      style={{
        alignSelf: 'stretch',
        height: size,
        marginVertical: gap,
        backgroundColor: COLORS.border.subtle,
      }}
    />
  );
}

export default Divider;
