/*
 * Draws a large house between two trees, with a green check badge at the top right.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, Cloud, House, Tree } from './scenery';

export function SignedIn(props: IconDrawingProps) {
  // The meadow lies around y 118, and house and trees end just above that: 28 + 2.2 × 40 = 116 for
  // the house.
  return (
    <Artwork width={180} height={130} {...props}>
      <Ellipse cx={90} cy={68} rx={78} ry={56} fill={PAINT.sky} />
      <Cloud x={26} y={44} scale={0.8} />
      <Ellipse cx={90} cy={118} rx={76} ry={7} fill={PAINT.meadow} />
      <Tree x={24} y={80} scale={1.25} leaf={PAINT.pine} />
      <House x={47} y={28} scale={2.2} />
      <Tree x={136} y={92} scale={0.86} />
      <Badge x={114} y={24} scale={1.5} sign="check" paint={PAINT.pine} />
    </Artwork>
  );
}
