import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { backButton } from '@/platform/back-button/back-button';

/**
 * The device's back button first closes what is open on the screen in front, then leads to the screen behind.
 * `close` is the same function for as long as it is open.
 */
export function useClosedByBack(isOpen: boolean, close: () => void) {
  useFocusEffect(
    useCallback(() => {
      if (!isOpen) return;
      return backButton.onPress(() => {
        close();
        return true;
      });
    }, [isOpen, close]),
  );
}
