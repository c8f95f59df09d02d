/*
 * Draws two town houses and a tree behind a large looking glass that shows a house, with a bell
 * badge on top.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, Cloud, House, LookingGlass, TownHouse, Tree } from './scenery';

export function OnboardingSearch(props: IconDrawingProps) {
  // The small house is centred in the lens: 5.5 + 0.57 × 20 = 16.9, where the middle of the glass
  // is at 17.
  return (
    <Artwork width={180} height={130} {...props}>
      <Ellipse cx={90} cy={68} rx={78} ry={56} fill={PAINT.sky} />
      <Cloud x={26} y={40} scale={0.75} />
      <Ellipse cx={90} cy={118} rx={76} ry={7} fill={PAINT.meadow} />
      <TownHouse x={28} y={57} scale={1.12} wall={PAINT.sun} roof={PAINT.darkRed} />
      <TownHouse x={124} y={62} scale={1.03} wall={PAINT.coral} />
      <Tree x={150} y={86} scale={1.05} />
      <LookingGlass x={52} y={24} scale={2}>
        <House x={5.5} y={5} scale={0.57} />
      </LookingGlass>
      <Badge x={106} y={16} scale={1.45} sign="bell" />
    </Artwork>
  );
}
