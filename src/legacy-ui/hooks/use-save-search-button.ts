import { useCallback, useState } from 'react';

const TOP = 10;

/** The button grows when the list under it is scrolled away from its top. */
export function useSaveSearchButton() {
  const [largeButton, setLargeButton] = useState(false);

  const handleScroll = useCallback((offset?: number) => {
    if (!offset) return;
    setLargeButton((isLarge) => offset > (isLarge ? TOP : 0));
  }, []);

  return { handleScroll, largeButton };
}
