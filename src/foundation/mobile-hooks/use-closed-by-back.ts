import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { backButton } from '@/platform/back-button/back-button';
import { isIOS } from '../mobile-utils/platform-flags';

/**
 * The device's back button first closes what is open on the screen in front, then leads to the screen behind.
 * `close` is the same function for as long as it is open.
 */
export function useClosedByBack(isOpen: boolean, close: () => void) {
  const navigation = useNavigation();

  useFocusEffect(
    useCallback(() => {
      if (!isOpen) return;
      return backButton.onPress(() => {
        close();
        return true;
      });
    }, [isOpen, close]),
  );

  // An iPhone has no such button, and its swipe from the edge would leave the whole screen.
  useEffect(() => {
    if (!isOpen || !isIOS) return;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [isOpen, navigation]);
}
