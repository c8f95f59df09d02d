/*
 * Draws a red map pin with a white house on it and a faint shadow under its point.
 */
import { Ellipse, Path, Rect } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';

export function RedPresentationPin(props: IconDrawingProps) {
  // The point of the pin is at (17, 31), inside the shadow around (17, 31.5); moving one means
  // moving the other.
  return (
    <Artwork width={34} height={34} {...props}>
      <Ellipse cx={17} cy={31.5} rx={6} ry={2} fill={PAINT.navy} fillOpacity={0.25} />
      <Path
        d="M17 31C11 25 5 20 5 13a12 12 0 0 1 24 0c0 7-6 12-12 18Z"
        fill={PAINT.red}
        stroke={PAINT.white}
        strokeWidth={1.5}
      />
      <Path
        d="m11 13 6-5 6 5v6H11Z"
        fill={PAINT.white}
        stroke={PAINT.white}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
      <Rect x={15.5} y={14.5} width={3} height={5} rx={0.5} fill={PAINT.red} />
    </Artwork>
  );
}
