/*
 * Draws a closed row of four town houses beside a tree, with a key on a round navy badge at the
 * right.
 */
import { Circle, Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Cloud, Key, TownHouse, Tree } from './scenery';

export function RentalSearchIntroduction(props: IconDrawingProps) {
  // Each house starts where the one before ends: 42 + 1.12 × 24 = 68.9, so the next has x 69. The
  // key, 14 by 34, is centred on the discs at (178, 72): 171 + 7 and 55 + 17.
  return (
    <Artwork width={222} height={113} {...props}>
      <Ellipse cx={111} cy={62} rx={96} ry={50} fill={PAINT.sky} />
      <Cloud x={40} y={32} scale={0.9} />
      <Cloud x={140} y={20} scale={0.75} />
      <Ellipse cx={111} cy={105} rx={94} ry={7} fill={PAINT.meadow} />
      <Tree x={22} y={72} scale={1.1} leaf={PAINT.pine} />
      <TownHouse x={42} y={45} scale={1.12} wall={PAINT.sun} roof={PAINT.darkRed} />
      <TownHouse x={69} y={34} scale={1.32} wall={PAINT.cream} roof={PAINT.red} />
      <TownHouse x={101} y={45} scale={1.12} wall={PAINT.coral} />
      <TownHouse x={128} y={38} scale={1.25} wall={PAINT.mist} />
      <Circle cx={178} cy={72} r={26} fill={PAINT.white} />
      <Circle cx={178} cy={72} r={23} fill={PAINT.navy} />
      <Key x={171} y={55} />
    </Artwork>
  );
}
