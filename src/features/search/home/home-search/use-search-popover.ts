import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { useLocalStorage } from '@/foundation/mobile-hooks/use-local-storage';
import { useObservable } from '@/state/use-observable';

/** Once the page has come to rest. */
const SHOW_AFTER_MS = 650;

/** A tip that is shown once, to those who have used the app before. */
export function useSearchPopover() {
  const [isAppLoading] = useObservable(appQuery.isLoading$, true);
  const wasOpenedBefore = useWasOpenedBefore();
  const { retrieveData, storeData } = useLocalStorage<boolean>({
    storageKey: 'has-shown-saved-searches-prompt',
  });
  const [isVisible, setIsVisible] = useState(false);
  // It would lie over the page of whoever has gone on already.
  const isPageOpen = useIsFocused();

  useEffect(() => {
    // The splash would hide it, and takes as long as it takes.
    if (isAppLoading || wasOpenedBefore === undefined || !isPageOpen) return;
    const timer = setTimeout(async () => {
      // A new installation has no searches to point at, and never gets the tip.
      if (!wasOpenedBefore) storeData(true);
      else if (!(await retrieveData())) setIsVisible(true);
    }, SHOW_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isAppLoading, wasOpenedBefore, isPageOpen, retrieveData, storeData]);

  const close = () => {
    setIsVisible(false);
    storeData(true);
  };
  return { isVisible: isVisible && isPageOpen, close };
}

/** Read at once: the app writes it as soon as it has started. */
function useWasOpenedBefore() {
  const { retrieveData } = useLocalStorage<{ beenOpenedBefore?: boolean }>({ storageKey: 'generic' });
  const [wasOpenedBefore, setWasOpenedBefore] = useState<boolean>();
  useEffect(() => {
    retrieveData().then((record) => setWasOpenedBefore(record?.beenOpenedBefore === true));
  }, [retrieveData]);
  return wasOpenedBefore;
}
