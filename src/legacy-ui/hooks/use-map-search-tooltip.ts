import { useCallback, useEffect, useState } from 'react';
import { useLocalStorage } from '@/foundation/mobile-hooks/use-local-storage';

/** Shows the tip about searching on the map until somebody has closed it. */
export function useMapSearchTooltip() {
  const { retrieveData, storeData } = useLocalStorage<boolean>({
    storageKey: 'has-shown-map-search-tooltip',
  });
  const [showTooltip, setShowTooltip] = useState(false);

  useEffect(() => {
    retrieveData().then((hasBeenClosed) => {
      if (!hasBeenClosed) setShowTooltip(true);
    });
  }, [retrieveData]);

  const onCloseTooltip = useCallback(() => {
    setShowTooltip(false);
    storeData(true);
  }, [storeData]);

  return { showTooltip, onCloseTooltip };
}
