/*
 * Draws a folded map with a marked area and a pin. The cream sheet lies below and the two outer
 * panels are painted over it, so the middle one, from 28 to 54, stays cream. Water runs across the
 * folds, and the area's fill is a quarter opaque to let the map show through.
 */
import { Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Pin } from './scenery';

export function HomeMap(props: IconDrawingProps) {
  return (
    <Artwork width={83} height={62} {...props}>
      <Path d="M4 12 28 5l26 7 25-7v45l-25 7-26-7-24 7Z" fill={PAINT.cream} />
      <Path d="M28 5v45L4 57V12Z" fill={PAINT.lawn} />
      <Path d="M54 12v45l25-7V5Z" fill={PAINT.lawn} />
      <Path d="M4 40c12-8 20 4 32-2s10-20 43-17v9c-26-2-27 10-38 16S16 42 4 49Z" fill={PAINT.water} />

      <Path
        d="M19 30c0-11 13-16 25-15s21 6 20 16-13 15-25 15-20-6-20-16Z"
        fill={PAINT.coral}
        fillOpacity={0.25}
        stroke={PAINT.red}
        strokeWidth={2.5}
        strokeDasharray="5 4"
        strokeLinecap="round"
      />
      <Pin x={32} y={13} scale={0.95} />
    </Artwork>
  );
}
