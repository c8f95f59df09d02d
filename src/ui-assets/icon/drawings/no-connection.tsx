/*
 * Draws a house and a tree in a round sky, with signal arcs above them and a red cross badge.
 */
import { Circle, Ellipse, Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { House, Tree } from './scenery';

export function no_connection(props: IconDrawingProps) {
  // The last piece of the arcs, a line only 0.01 long, shows as a dot because its round caps are
  // as wide as the stroke, 3.5.
  return (
    <Artwork width={86} height={86} {...props}>
      <Circle cx={43} cy={43} r={41} fill={PAINT.sky} />
      <Ellipse cx={43} cy={74} rx={32} ry={4.5} fill={PAINT.meadow} />
      <Tree x={11} y={51} scale={0.78} leaf={PAINT.pine} />
      <House x={22} y={27} scale={1.2} />
      <Path
        d="M53 20a16 16 0 0 1 22 0M58 25.5a9 9 0 0 1 12 0M64 31v.01"
        stroke={PAINT.navy}
        strokeWidth={3.5}
        strokeLinecap="round"
      />
      <Circle cx={76} cy={33} r={8.5} fill={PAINT.red} stroke={PAINT.white} strokeWidth={2} />
      <Path d="m73 30 6 6m0-6-6 6" stroke={PAINT.white} strokeWidth={2.2} strokeLinecap="round" />
    </Artwork>
  );
}
