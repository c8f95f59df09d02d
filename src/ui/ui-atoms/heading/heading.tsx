import { Children } from 'react';
import { StyleSheet, type TextProps } from 'react-native';
import { TYPE } from '@/ui-assets/type';
import { Text } from '../text/text';
import { useScaleThatKeepsWords } from '../text/use-scale-that-keeps-words';

type HeadingProps = Omit<TextProps, 'role'> & {
  /** 1 for the title of a page, 2 for its sections and for sheets and dialogs, 3 for what stands inside those. */
  level: 1 | 2 | 3;
  /** How much of the line is taken by what stands beside it. */
  takenWidth?: number;
};

/** A title, for eyes and for screen readers. Its look is the caller's. */
export function Heading({ level, takenWidth = 0, ...rest }: HeadingProps) {
  const { children, style } = rest;
  const { fontSize = TYPE.body.fontSize } = StyleSheet.flatten(style) ?? {};
  const text = Children.toArray(children)
    .filter((child) => typeof child === 'string')
    .join('');
  // React Native has no such property; browsers make the element from it.
  const ariaLevel = { 'aria-level': level };
  return (
    <Text
      maxFontSizeMultiplier={useScaleThatKeepsWords(text, fontSize, takenWidth)}
      {...rest}
      {...ariaLevel}
      role="heading"
    />
  );
}
