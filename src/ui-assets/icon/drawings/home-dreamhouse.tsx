/*
 * Draws a house between two trees, with clouds behind and a heart badge laid over the rest. The
 * meadow reaches from 52 to 62, the very bottom of the frame, so moving it down would cut it off.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, Cloud, House, Tree } from './scenery';

export function HomeDreamhouse(props: IconDrawingProps) {
  return (
    <Artwork width={83} height={62} {...props}>
      <Cloud x={3} y={9} />
      <Cloud x={52} y={2} scale={0.8} />
      <Ellipse cx={42} cy={57} rx={39} ry={5} fill={PAINT.meadow} />
      <Tree x={6} y={29} scale={0.9} leaf={PAINT.pine} />
      <House x={20} y={14} scale={1.08} />
      <Tree x={64} y={34} scale={0.75} />
      <Badge x={53} y={10} scale={0.95} sign="heart" />
    </Artwork>
  );
}
