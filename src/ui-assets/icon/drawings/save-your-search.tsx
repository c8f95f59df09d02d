/*
 * Draws a house and a looking glass that shows a second house, with a heart badge at the top
 * right.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, Cloud, House, LookingGlass } from './scenery';

export function SaveYourSearch(props: IconDrawingProps) {
  // The house in the lens gets its own roof and wall paints, which set it apart from the one
  // outside.
  return (
    <Artwork width={83} height={62} {...props}>
      <Cloud x={54} y={3} scale={0.8} />
      <Ellipse cx={40} cy={57} rx={38} ry={5} fill={PAINT.meadow} />
      <House x={5} y={20} scale={0.92} />
      <LookingGlass x={33} y={8} scale={1.08}>
        <House x={6.5} y={6.5} scale={0.5} roof={PAINT.navy} wall={PAINT.rose} />
      </LookingGlass>
      <Badge x={57} y={2} scale={0.9} sign="heart" />
    </Artwork>
  );
}
