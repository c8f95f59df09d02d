/*
 * Draws a red dot with a white rim inside two faint red rings.
 */
import { Circle } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';

export function Radar(props: IconDrawingProps) {
  // The faint discs overlap, so the inner one looks stronger: 1 - 0.9 × 0.82, about 0.26 red.
  return (
    <Artwork width={66} height={66} {...props}>
      <Circle cx={33} cy={33} r={32} fill={PAINT.red} fillOpacity={0.1} />
      <Circle cx={33} cy={33} r={21} fill={PAINT.red} fillOpacity={0.18} />
      <Circle cx={33} cy={33} r={9} fill={PAINT.white} />
      <Circle cx={33} cy={33} r={6} fill={PAINT.red} />
    </Artwork>
  );
}
