import { useCallback, useState } from 'react';
import { storage } from '@/platform/storage/storage';
import { readLocalStorage, writeLocalStorage } from '../mobile-utils/local-storage';

/** A small value that outlives the app. The operations stay the same for as long as the key does. */
export function useLocalStorage<Value>({ storageKey }: { storageKey: string }) {
  const [appStorage, setAppStorage] = useState<Value>();

  const retrieveData = useCallback(() => readLocalStorage<Value>(storageKey), [storageKey]);

  const storeData = useCallback(
    async (value: Value | undefined) => {
      if (await writeLocalStorage(storageKey, value)) setAppStorage(value);
    },
    [storageKey],
  );

  return { retrieveData, storeData, resetLocaleStorage, appStorage };
}

/** Forgets everything, also what was stored under other keys and by the stores. */
function resetLocaleStorage(): Promise<void> {
  return storage.clear();
}
