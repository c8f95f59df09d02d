/*
 * Draws a house between two trees on a blush backdrop, with a heart badge at the top right.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, Cloud, House, Tree } from './scenery';

export function NoSavedAddresses(props: IconDrawingProps) {
  // A new scale needs a new y to keep the house on the ground at 77: 20 + 1.42 × 40 = 76.8.
  return (
    <Artwork width={129} height={83} {...props}>
      <Ellipse cx={64} cy={43} rx={54} ry={38} fill={PAINT.blush} />
      <Cloud x={22} y={25} scale={0.7} />
      <Ellipse cx={64} cy={77} rx={54} ry={5} fill={PAINT.meadow} />
      <Tree x={17} y={49} scale={0.95} />
      <House x={35} y={20} scale={1.42} />
      <Tree x={95} y={52} scale={0.85} leaf={PAINT.pine} />
      <Badge x={76} y={8} scale={1.2} sign="heart" />
    </Artwork>
  );
}
