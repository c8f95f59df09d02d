/*
 * Draws a patch of street map: land, green areas and water, with white roads laid over them.
 */
import { Path, Rect } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';

export function MapView(props: IconDrawingProps) {
  // The roads start and end outside the 100 by 92 canvas, at -2, 94 or 102, so no stroke end shows
  // inside.
  return (
    <Artwork width={100} height={92} {...props}>
      <Rect width={100} height={92} fill={PAINT.cream} />
      <Path d="M0 0h38v30L0 44ZM62 62l38-12v42H70Z" fill={PAINT.lawn} />
      <Path
        d="M100 0v26C84 30 76 18 62 22S46 40 30 46 10 60 0 58V74c16 2 22-8 36-14s22-20 34-22 18 8 30 4Z"
        fill={PAINT.water}
      />
      <Path d="M48-2 60 94M-2 26 102 70M22-2 10 94M84-2l-8 96" stroke={PAINT.white} strokeWidth={4} />
    </Artwork>
  );
}
