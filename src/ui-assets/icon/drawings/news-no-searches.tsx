/*
 * Draws a street with a looking glass held over it that shows a house, and a bell badge on top.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, Cloud, House, LookingGlass, TownHouse, Tree } from './scenery';

export function NewsNoSearches(props: IconDrawingProps) {
  // The house in the lens is placed in the glass's own units, so its scales multiply: 0.52 × 1.55
  // is about 0.81 on the canvas.
  return (
    <Artwork width={150} height={100} {...props}>
      <Ellipse cx={75} cy={52} rx={62} ry={46} fill={PAINT.sky} />
      <Cloud x={27} y={32} scale={0.7} />
      <Ellipse cx={75} cy={92} rx={60} ry={6} fill={PAINT.meadow} />
      <TownHouse x={27} y={46} scale={0.85} wall={PAINT.sun} roof={PAINT.darkRed} />
      <TownHouse x={96} y={50} scale={0.78} wall={PAINT.coral} />
      <Tree x={117} y={66} scale={0.86} />
      <LookingGlass x={45} y={18} scale={1.55}>
        <House x={6.5} y={6} scale={0.52} />
      </LookingGlass>
      <Badge x={86} y={10} scale={1.15} sign="bell" />
    </Artwork>
  );
}
