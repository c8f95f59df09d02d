import { useEffect, useState } from 'react';
import { keyboard } from './keyboard';

export function useKeyboardShown() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const stops = [keyboard.onShow(() => setIsShown(true)), keyboard.onHide(() => setIsShown(false))];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return isShown;
}
