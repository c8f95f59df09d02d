/*
 * Draws a small arrow pointing down in the caller's colour: a shaft from 1 to 9.5, and a head with
 * its tip at 9.7.
 */
import { Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';

export function Decrease(props: IconDrawingProps) {
  return (
    <Artwork width={6} height={11} {...props}>
      <Path
        d="M3 1v8.5M0.9 7.5 3 9.7l2.1-2.2"
        stroke="currentColor"
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Artwork>
  );
}
