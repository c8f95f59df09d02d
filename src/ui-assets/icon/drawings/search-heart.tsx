/*
 * Draws a looking glass with a heart in its lens: the glass takes the surrounding colour through
 * currentColor, while the heart stays red.
 */
import { Circle, Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';

export function search_heart(props: IconDrawingProps) {
  // The handle starts at (53, 53), within the rim of the lens, so no gap shows.
  return (
    <Artwork width={78} height={78} {...props}>
      <Circle cx={34} cy={34} r={26} stroke="currentColor" strokeWidth={3.5} />
      <Path d="m53 53 18 18" stroke="currentColor" strokeWidth={5} strokeLinecap="round" />
      <Path
        d="M34 46 22.5 34.5a7.3 7.3 0 0 1 10.3-10.3l1.2 1.2 1.2-1.2a7.3 7.3 0 0 1 10.3 10.3Z"
        fill={PAINT.red}
      />
    </Artwork>
  );
}
