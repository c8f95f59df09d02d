/*
 * Draws a white-walled house with a tree, two clouds and a navy clock badge, without a sky, so the
 * screen's own background shows between the shapes.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, Cloud, House, Tree } from './scenery';

export function PreviewCase(props: IconDrawingProps) {
  // House and tree both end at y 94: 20 + 1.85 × 40 and 64 + 30.
  return (
    <Artwork width={123} height={102} {...props}>
      <Cloud x={6} y={26} />
      <Cloud x={88} y={12} scale={0.9} />
      <Ellipse cx={61} cy={94} rx={56} ry={6} fill={PAINT.coral} fillOpacity={0.35} />
      <Tree x={10} y={64} leaf={PAINT.pine} />
      <House x={24} y={20} scale={1.85} wall={PAINT.white} />
      <Badge x={84} y={60} scale={1.35} sign="clock" paint={PAINT.navy} />
    </Artwork>
  );
}
