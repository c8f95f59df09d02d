import type { TextInputInstance, TextInputProps } from 'react-native';

/**
 * iPhones do it by themselves only after a tap, and not where a field has the focus from the start, or gets it by a key or
 * from VoiceOver.
 */
export function selectOnFocus({ selectTextOnFocus, value, onFocus }: TextInputProps): TextInputProps {
  if (!selectTextOnFocus || !value) return {};
  return {
    onFocus: (event) => {
      (event.target as unknown as TextInputInstance).setSelection(0, value.length);
      onFocus?.(event);
    },
  };
}
