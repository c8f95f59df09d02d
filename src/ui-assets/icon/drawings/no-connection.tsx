import { Circle, Ellipse, Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { House, Tree } from './scenery';

export function no_connection(props: IconDrawingProps) {
  return (
    <Artwork width={86} height={86} {...props}>
      <Circle cx={43} cy={43} r={41} fill={PAINT.sky} />
      <Ellipse cx={43} cy={74} rx={32} ry={4.5} fill={PAINT.meadow} />
      <Tree x={11} y={51} scale={0.78} leaf={PAINT.pine} />
      <House x={22} y={27} scale={1.2} />
      <Circle cx={64} cy={24} r={17} fill={PAINT.white} />
      <Path
        d="M53 21.5a16 16 0 0 1 22 0M58 27a9 9 0 0 1 12 0M64 32.5v.01"
        stroke={PAINT.navy}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Path d="m55 15 18 18" stroke={PAINT.white} strokeWidth={6.5} />
      <Path d="m55 15 18 18" stroke={PAINT.red} strokeWidth={3} strokeLinecap="round" />
    </Artwork>
  );
}
