import { useLayoutEffect, useRef } from 'react';
import type { TextInputProps } from 'react-native';

/** Whoever holds the key to erase a text must not lose places with it. Some keyboards wait so long before they repeat it. */
const KEY_PAUSE_MS = 700;

/** Does something else by the Backspace key where there is no text left to erase. */
export function useBackspace(text: string | undefined, onPress: () => void): TextInputProps['onKeyPress'] {
  const erasedAt = useRef(0);
  useLayoutEffect(() => {
    // Android tells of the key only after the text that it has erased.
    if (!text) erasedAt.current = Date.now();
  }, [text]);

  return ({ nativeEvent: { key } }) => {
    if (key !== 'Backspace') return;
    const isPressOfItsOwn = Date.now() - erasedAt.current > KEY_PAUSE_MS;
    erasedAt.current = Date.now();
    if (!text && isPressOfItsOwn) onPress();
  };
}
