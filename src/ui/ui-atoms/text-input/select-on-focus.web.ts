import type { TextInputProps } from 'react-native';
import { selectText } from './select-text';

/** React Native for the browser would do it too late at times, and select what has been typed meanwhile. */
export function selectOnFocus({ selectTextOnFocus, onFocus }: TextInputProps): TextInputProps {
  if (!selectTextOnFocus) return {};
  return {
    selectTextOnFocus: false,
    onFocus: (event) => {
      selectText(event.target as unknown as HTMLInputElement);
      onFocus?.(event);
    },
  };
}
