import { Circle, Ellipse, Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { House } from './scenery';

export function no_connection(props: IconDrawingProps) {
  return (
    <Artwork width={86} height={86} {...props}>
      <Circle cx={43} cy={43} r={41} fill={PAINT.sky} />
      <Ellipse cx={43} cy={73} rx={32} ry={4.5} fill={PAINT.meadow} />
      <House x={21} y={32} scale={1.04} />
      <Path
        d="M24 19a27 27 0 0 1 38 0M31 26a17 17 0 0 1 24 0"
        stroke={PAINT.navy}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path d="m25 8 36 24" stroke={PAINT.sky} strokeWidth={10} />
      <Path d="m27 8 32 22" stroke={PAINT.red} strokeWidth={4} strokeLinecap="round" />
    </Artwork>
  );
}
