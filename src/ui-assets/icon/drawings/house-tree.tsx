/*
 * Draws a house with a small tree to its right as line art on a 60 by 60 canvas; both strokes use
 * currentColor, so they follow the surrounding colour instead of a fixed paint.
 */
import { Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';

export function house_tree(props: IconDrawingProps) {
  return (
    <Artwork width={60} height={60} {...props}>
      <Path
        d="M5 53V27L23 12l18 15v26M18 53V38h10v15M2 53h56M50 53V33M50 42l4-4"
        stroke="currentColor"
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M43 29a7.5 9.5 0 1 1 14 0c0 5-3 8-7 8s-7-3-7-8Z" stroke="currentColor" strokeWidth={2.5} />
    </Artwork>
  );
}
