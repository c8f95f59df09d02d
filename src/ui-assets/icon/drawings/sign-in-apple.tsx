/*
 * Draws the Apple mark for signing in, as one path that holds both the apple and its leaf.
 */
import { Path } from 'react-native-svg';
import { COLORS } from '../../colors';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';

export function SignIn_Apple(props: IconDrawingProps) {
  // The fill is a fixed black, so unlike the drawings with currentColor this one does not follow a
  // colour from the style.
  return (
    <Artwork width={24} height={24} {...props}>
      <Path
        d="M16.8 12.7c0-2.3 1.9-3.4 2-3.5-1.1-1.6-2.8-1.8-3.4-1.8-1.4-.2-2.8.8-3.5.8s-1.9-.8-3.1-.8c-1.6 0-3 .9-3.9 2.4-1.6 2.9-.4 7.1 1.2 9.4.8 1.1 1.7 2.4 2.9 2.3 1.2 0 1.6-.7 3-.7s1.8.7 3.1.7 2-1.1 2.8-2.3c.9-1.3 1.2-2.5 1.3-2.6-.1 0-2.4-1-2.4-3.9ZM14.5 5.8c.6-.8 1.1-1.9 1-3-.9 0-2.1.6-2.7 1.4-.6.7-1.1 1.8-1 2.9 1 .1 2.1-.5 2.7-1.3Z"
        fill={COLORS.black}
      />
    </Artwork>
  );
}
