/*
 * Draws the Facebook mark for signing in: a white letter on a blue disc.
 */
import { Circle, Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';

export function SignIn_Facebook(props: IconDrawingProps) {
  // The letter runs down to y 23, exactly the lower edge of the disc (12 + 11).
  return (
    <Artwork width={24} height={24} {...props}>
      <Circle cx={12} cy={12} r={11} fill="#1877f2" />
      <Path
        d="M13.3 23v-7.8h2.7l.5-3.2h-3.2v-2c0-.9.5-1.7 1.8-1.7h1.5V5.6s-1.3-.2-2.6-.2c-2.6 0-4.3 1.6-4.3 4.4V12H6.8v3.2h2.9V23Z"
        fill={PAINT.white}
      />
    </Artwork>
  );
}
