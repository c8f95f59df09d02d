import { useEffect, useState } from 'react';
import { useLocalStorage } from '@/foundation/mobile-hooks/use-local-storage';

type SavePropertyPrompt = { onSave: () => void; isFavorite: boolean };

const STORAGE_KEY = 'has-shown-save-property-prompt';

/** Invites people to follow a home that they have not saved, on the first page of a home that this device opens. */
export function useSavePropertyPromptModal({ onSave, isFavorite }: SavePropertyPrompt) {
  const [isVisible, setIsVisible] = useState(false);
  const { retrieveData, storeData } = useLocalStorage<boolean>({ storageKey: STORAGE_KEY });

  useEffect(() => {
    retrieveData().then((hasShown) => {
      if (hasShown === true) return;
      setIsVisible(true);
      storeData(true);
    });
  }, [retrieveData, storeData]);

  // Nor is it a question for whoever removes the home later.
  const isAnswered = isVisible && isFavorite;
  useEffect(() => {
    if (isAnswered) setIsVisible(false);
  }, [isAnswered]);

  return {
    isVisible: isVisible && !isFavorite,
    onCancel: () => setIsVisible(false),
    onSave: () => {
      onSave();
      setIsVisible(false);
    },
  };
}
