/*
 * Draws a looking glass around the outline of a house with a red check in it.
 */
import { Circle, Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';

export function sold_search(props: IconDrawingProps) {
  // Glass and house follow the surrounding colour through currentColor; only the check has a fixed
  // paint. All three are centred on x 43.
  return (
    <Artwork width={100} height={100} {...props}>
      <Circle cx={43} cy={43} r={34} stroke="currentColor" strokeWidth={4} />
      <Path d="m68 68 24 24" stroke="currentColor" strokeWidth={6} strokeLinecap="round" />
      <Path d="M27 42 43 28l16 14v18H27Z" stroke="currentColor" strokeWidth={3.5} strokeLinejoin="round" />
      <Path
        d="m36 49 5 5 9-10"
        stroke={PAINT.red}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Artwork>
  );
}
