import type { TextInputProps } from 'react-native';

/** Phones select the text of a field by themselves when it asks for that. */
export function selectOnFocus(_props: TextInputProps): TextInputProps {
  return {};
}
