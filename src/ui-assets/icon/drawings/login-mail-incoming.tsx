/*
 * Draws an open envelope with a letter sticking out of it, in front of a pale sky and with a check
 * badge at its upper right.
 */
import { Ellipse, Path, Rect } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Badge, Cloud, House } from './scenery';

export function LoginMailIncoming(props: IconDrawingProps) {
  // The order makes the envelope: dark back, white sheet, then the red front over the sheet. The
  // sheet ends at y 22 + 70 = 92, just where the notch of the front is deepest (62 + 30), so its
  // lower edge stays hidden.
  return (
    <Artwork width={180} height={130} {...props}>
      <Ellipse cx={90} cy={68} rx={78} ry={56} fill={PAINT.sky} />
      <Cloud x={26} y={44} scale={0.6} />
      <Cloud x={128} y={32} scale={0.6} />
      <Ellipse cx={90} cy={120} rx={60} ry={6} fill={PAINT.navy} fillOpacity={0.08} />
      <Path d="m46 60 44-32 44 32v48a6 6 0 0 1-6 6H52a6 6 0 0 1-6-6Z" fill={PAINT.darkRed} />
      <Rect x={56} y={22} width={68} height={70} rx={5} fill={PAINT.white} />
      <House x={74} y={28} scale={0.8} />
      <Path d="M68 70h44M68 78h30" stroke={PAINT.mist} strokeWidth={4} strokeLinecap="round" />
      <Path d="m46 62 44 30 44-30v46a6 6 0 0 1-6 6H52a6 6 0 0 1-6-6Z" fill={PAINT.red} />
      <Path d="m48 112 30-28M132 112 102 84" stroke={PAINT.darkRed} strokeWidth={2.5} strokeLinecap="round" />
      <Badge x={118} y={42} scale={1.3} sign="check" paint={PAINT.pine} />
    </Artwork>
  );
}
