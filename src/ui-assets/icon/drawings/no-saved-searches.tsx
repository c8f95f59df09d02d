/*
 * Draws a row of three houses and two trees below a search bar, with a heart badge over the right
 * end of the bar.
 */
import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, House, TownHouse, Tree } from './scenery';

export function NoSavedSearches(props: IconDrawingProps) {
  // The bar is a pill because its corner radius, 13, is half its height. It ends at y 38, above
  // the roofs, which start at about 45. The badge comes last, since its white rim has to cover the
  // end of the bar.
  return (
    <Artwork width={171} height={97} {...props}>
      <Ellipse cx={85} cy={54} rx={70} ry={42} fill={PAINT.blush} />
      <Ellipse cx={85} cy={90} rx={70} ry={6} fill={PAINT.meadow} />
      <TownHouse x={38} y={44} scale={0.86} wall={PAINT.sun} roof={PAINT.darkRed} />
      <House x={60} y={45} scale={1.13} />
      <TownHouse x={108} y={44} scale={0.86} wall={PAINT.coral} />
      <Tree x={20} y={64} scale={0.86} leaf={PAINT.pine} />
      <Tree x={132} y={66} scale={0.8} />
      <Rect
        x={34}
        y={12}
        width={103}
        height={26}
        rx={13}
        fill={PAINT.white}
        stroke={PAINT.rose}
        strokeWidth={2}
      />
      <Circle cx={49} cy={24} r={4.5} stroke={PAINT.navy} strokeWidth={2.2} />
      <Path d="m52.5 27.5 3.5 3.5" stroke={PAINT.navy} strokeWidth={2.2} strokeLinecap="round" />
      <Path d="M64 25h34" stroke={PAINT.rose} strokeWidth={5} strokeLinecap="round" />
      <Badge x={114} y={11} scale={1.15} sign="heart" />
    </Artwork>
  );
}
