/*
 * Draws two town houses on a lawn with a large key in front. The second house covers the first
 * where they meet, and the key comes last so that nothing hides it.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Key, TownHouse } from './scenery';

export function HomeForRent(props: IconDrawingProps) {
  return (
    <Artwork width={48} height={48} {...props}>
      <Ellipse cx={24} cy={43} rx={23} ry={4} fill={PAINT.lawn} />
      <TownHouse x={1} y={4} scale={0.74} wall={PAINT.sun} roof={PAINT.darkRed} />
      <TownHouse x={17} y={8} scale={0.66} wall={PAINT.coral} />
      <Key x={34} y={13} scale={0.88} paint={PAINT.navy} />
    </Artwork>
  );
}
