/*
 * Draws a white check on a green disc that fills the whole canvas.
 */
import { Circle, Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';

export function Success(props: IconDrawingProps) {
  // The radius of 16 is half the canvas, so the disc touches all four edges.
  return (
    <Artwork width={32} height={32} {...props}>
      <Circle cx={16} cy={16} r={16} fill={PAINT.pine} />
      <Path
        d="m9.5 16.5 4.5 4.5 8.5-9.5"
        stroke={PAINT.white}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Artwork>
  );
}
