/*
 * Draws a house between two trees under a cloudy sky, with a bell badge at the top right.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, Cloud, House, Tree } from './scenery';

export function NewsNoAddresses(props: IconDrawingProps) {
  // House and trees share a ground line at y 92: 24 + 1.7 × 40 for the house, 56 + 1.2 × 30 and 68
  // + 0.8 × 30 for the trees.
  return (
    <Artwork width={150} height={100} {...props}>
      <Ellipse cx={75} cy={52} rx={62} ry={46} fill={PAINT.sky} />
      <Cloud x={29} y={25} scale={0.8} />
      <Cloud x={106} y={46} scale={0.7} />
      <Ellipse cx={75} cy={92} rx={60} ry={6} fill={PAINT.meadow} />
      <Tree x={24} y={56} scale={1.2} leaf={PAINT.pine} />
      <House x={42} y={24} scale={1.7} />
      <Tree x={112} y={68} scale={0.8} />
      <Badge x={89} y={13} scale={1.25} sign="bell" />
    </Artwork>
  );
}
