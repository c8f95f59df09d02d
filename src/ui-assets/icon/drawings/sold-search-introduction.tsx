/*
 * Draws a house and a tree in a round sky, with a navy sign on a pole that shows a rising bar
 * chart.
 */
import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Cloud, House, Tree } from './scenery';

export function SoldSearchIntroduction(props: IconDrawingProps) {
  // The board comes after the pole and hides its top; both are centred on x 129. The bars share a
  // base at y 95 and rise 6, 9, 12 and 16.
  return (
    <Artwork width={159} height={144} {...props}>
      <Circle cx={80} cy={70} r={66} fill={PAINT.sky} />
      <Cloud x={28} y={42} />
      <Cloud x={100} y={26} scale={0.8} />
      <Ellipse cx={80} cy={131} rx={68} ry={8} fill={PAINT.meadow} />
      <Tree x={16} y={98} scale={1.15} leaf={PAINT.pine} />
      <House x={34} y={40} scale={2.25} />
      <Path d="M129 80v52" stroke={PAINT.navy} strokeWidth={4} strokeLinecap="round" />
      <Rect x={103} y={72} width={52} height={32} rx={5} fill={PAINT.navy} />
      <Path
        d="M113 95V89M122 95V86M131 95V83M140 95V79"
        stroke={PAINT.white}
        strokeWidth={4.5}
        strokeLinecap="round"
      />
    </Artwork>
  );
}
