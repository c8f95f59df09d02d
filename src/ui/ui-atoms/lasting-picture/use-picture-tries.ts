import { use, useEffect, useState } from 'react';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';

/** Each further one comes after twice the time, as some pictures are gone for good. */
const SECOND_TRY_AFTER_MS = 2000;
const UNTRIED = { tries: 0, hasFailed: false };

/** Asks anew for a picture that a lost connection has taken along, as long as people can see its place. */
export function usePictureTries(source: string | number) {
  const [held, setHeld] = useState({ source, ...UNTRIED });
  const { tries, hasFailed } = held.source === source ? held : UNTRIED;
  const isOnScreen = use(IsOnScreen);
  useEffect(() => {
    if (!hasFailed || !isOnScreen) return;
    const tryAgain = () => setHeld({ source, tries: tries + 1, hasFailed: false });
    const timer = setTimeout(tryAgain, SECOND_TRY_AFTER_MS * 2 ** tries);
    return () => clearTimeout(timer);
  }, [source, tries, hasFailed, isOnScreen]);
  return {
    /** The picture's key: another one makes it load. */
    tries,
    reportFailure: () => setHeld({ source, tries, hasFailed: true }),
  };
}
