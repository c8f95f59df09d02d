import type { Ref } from 'react';
import {
  TextInput as PlatformTextInput,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { fontFamilyFor } from '@/ui-assets/font-family';
import { LARGEST_FONT_SCALE } from '@/ui-assets/type';
import { selectOnFocus } from './select-on-focus';

export function TextInput({ style, ...rest }: TextInputProps & { ref?: Ref<TextInputInstance> }) {
  const { fontWeight, ...look } = StyleSheet.flatten(style) ?? {};
  return (
    <PlatformTextInput
      aria-label={rest.placeholder}
      placeholderTextColor={COLORS.border.subtle}
      maxFontSizeMultiplier={LARGEST_FONT_SCALE}
      // Browsers read only the first of these, and keep the focus in the field. On phones the keyboard goes.
      blurOnSubmit={false}
      submitBehavior="blurAndSubmit"
      // On phones a field keeps each touch to itself. In browsers it would reach what closes the keyboard around it.
      onStartShouldSetResponder={isTrue}
      {...rest}
      {...selectOnFocus(rest)}
      style={[styles.text, look, { fontFamily: fontFamilyFor(fontWeight) }]}
    />
  );
}

const isTrue = () => true;

export default TextInput;

const styles = StyleSheet.create({
  text: { color: COLORS.content.primary },
});
