/*
 * Draws a house with a sign beside it. The board, from 31 to 47 across, comes after the post and
 * covers its top; the white stroke from 34.5 to 43.5 is centred on it in place of lettering.
 */
import { Ellipse, Path, Rect } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { House } from './scenery';

export function HomeForSale(props: IconDrawingProps) {
  return (
    <Artwork width={48} height={48} {...props}>
      <Ellipse cx={24} cy={43} rx={23} ry={4} fill={PAINT.lawn} />
      <House x={0} y={4} scale={0.95} />
      <Path d="M41 22v22" stroke={PAINT.navy} strokeWidth={2.5} strokeLinecap="round" />
      <Rect x={31} y={22} width={16} height={11} rx={2} fill={PAINT.navy} />
      <Path d="M34.5 27.5h9" stroke={PAINT.white} strokeWidth={2.2} strokeLinecap="round" />
    </Artwork>
  );
}
