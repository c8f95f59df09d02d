import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { useLocalStorage } from '@/foundation/mobile-hooks/use-local-storage';
import { userConfigQuery } from '@/foundation/mobile-user-config/user-config-query';
import { useStored } from '@/state/use-stored';

/** Once the page has come to rest. */
const SHOW_AFTER_MS = 650;

/** A tip that is shown once. The first start of the app rules it out. */
export function useSearchPopover() {
  // The splash would hide it, and takes as long as it takes.
  const isAppLoading = useStored(appQuery.isLoading$);
  // One thing at a time: after an update of the app, people may be asked for that first.
  const isAskedForConsent = useStored(userConfigQuery.modals.cookiesConsent$);
  const isInSight = useIsFocused() && !isAppLoading && !isAskedForConsent;
  const { retrieveData, storeData } = useLocalStorage<boolean>({
    storageKey: 'has-shown-saved-searches-prompt',
  });
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!isInSight) return;
    const timer = setTimeout(async () => {
      if (!(await retrieveData())) setIsVisible(true);
    }, SHOW_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isInSight, retrieveData]);

  const close = () => {
    setIsVisible(false);
    storeData(true);
  };
  return { isVisible: isVisible && isInSight, close };
}
