/*
 * Draws three town houses on a meadow, with a cloud behind and a clock badge in front. What comes
 * later covers what came before, so the order matters. The middle house is larger and starts 8
 * units higher than its neighbours.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, Cloud, TownHouse } from './scenery';

export function HomeComingSoon(props: IconDrawingProps) {
  return (
    <Artwork width={83} height={62} {...props}>
      <Cloud x={2} y={12} scale={0.9} />
      <Ellipse cx={42} cy={57} rx={39} ry={5} fill={PAINT.meadow} />
      <TownHouse x={8} y={17} scale={0.75} wall={PAINT.sun} roof={PAINT.darkRed} />
      <TownHouse x={26} y={9} scale={0.9} wall={PAINT.cream} roof={PAINT.red} />
      <TownHouse x={48} y={17} scale={0.75} wall={PAINT.coral} />
      <Badge x={56} y={4} scale={1} sign="clock" paint={PAINT.navy} />
    </Artwork>
  );
}
