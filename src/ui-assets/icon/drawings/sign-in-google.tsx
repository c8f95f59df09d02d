/*
 * Draws the Google mark for signing in, from four pieces with fixed colours of their own.
 */
import { Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';

export function SignIn_Google(props: IconDrawingProps) {
  // Keep the order: the pieces overlap at the left, where yellow covers a corner of green and red
  // then covers a corner of yellow, which gives the slanted joins.
  return (
    <Artwork width={24} height={24} {...props}>
      <Path
        d="M22.5 12.2c0-.8-.1-1.5-.2-2.2H12v4.3h5.9a5 5 0 0 1-2.2 3.3v2.8h3.6c2.1-1.9 3.2-4.8 3.2-8.2Z"
        fill="#4285f4"
      />
      <Path
        d="M12 23c3 0 5.4-1 7.3-2.6l-3.6-2.8c-1 .7-2.2 1-3.7 1-2.9 0-5.3-1.9-6.2-4.5H2.1v2.9A11 11 0 0 0 12 23Z"
        fill="#34a853"
      />
      <Path d="M5.8 14.1a6.6 6.6 0 0 1 0-4.2V7H2.1a11 11 0 0 0 0 10Z" fill="#fbbc05" />
      <Path
        d="M12 5.4c1.6 0 3.1.6 4.2 1.6l3.2-3.1A11 11 0 0 0 2.1 7l3.7 2.9A6.5 6.5 0 0 1 12 5.4Z"
        fill="#ea4335"
      />
    </Artwork>
  );
}
