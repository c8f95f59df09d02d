import type { TextProps } from 'react-native';
import { Text } from '../text/text';

type HeadingProps = Omit<TextProps, 'role'> & {
  /** 1 for the title of a page, 2 for its sections and for sheets and dialogs, 3 for what stands inside those. */
  level: 1 | 2 | 3;
};

/** A title, for eyes and for screen readers. Its look is the caller's. */
export function Heading({ level, ...rest }: HeadingProps) {
  // React Native has no such property; browsers make the element from it.
  const ariaLevel = { 'aria-level': level };
  return <Text {...rest} {...ariaLevel} role="heading" />;
}
