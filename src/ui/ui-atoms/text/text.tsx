import { createContext, use } from 'react';
import { Text as PlatformText, StyleSheet, type TextProps } from 'react-native';
import { fontFamilyFor } from '@/ui-assets/font-family';
import { LARGEST_FONT_SCALE } from '@/ui-assets/type';

const InsideText = createContext(false);

/** Every text of the app: the caller's size, weight and colour in our own typeface. */
export function Text({ style, children, ...rest }: TextProps) {
  const isInsideText = use(InsideText);
  const { fontWeight, fontFamily: _, ...look } = StyleSheet.flatten(style) ?? {};
  // A part of a text that names no weight keeps the weight of the text around it.
  const font = (!isInsideText || fontWeight) && {
    fontFamily: fontFamilyFor(fontWeight),
    fontWeight: 'normal' as const,
  };
  return (
    <PlatformText
      // A part of a text grows as the text around it.
      maxFontSizeMultiplier={isInsideText ? undefined : LARGEST_FONT_SCALE}
      {...rest}
      style={[look, font]}
    >
      {typeof children === 'string' ? keepLastLetters(children) : <InsideText value>{children}</InsideText>}
    </PlatformText>
  );
}

export default Text;

/** "København N" and "Odense SØ" do not end a line before their letters. */
function keepLastLetters(text: string) {
  return text.replace(/ (?=\p{Lu}{1,2}(?:$|[,.)]))/gu, '\u00a0');
}
