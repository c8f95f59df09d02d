import { useEffect, useState } from 'react';
import { loadFonts } from './fonts';

const LONGEST_WAIT_MS = 1500;

/** Nobody sees texts change their letters, unless these keep everybody waiting. */
export function useTypeface(): boolean {
  const [hasTypeface, setHasTypeface] = useState(false);
  useEffect(() => {
    const goOn = () => setHasTypeface(true);
    const timer = setTimeout(goOn, LONGEST_WAIT_MS);
    loadFonts()
      .catch((error) => console.error('Failed to load the typeface due to:', error))
      .finally(goOn);
    return () => clearTimeout(timer);
  }, []);
  return hasTypeface;
}
