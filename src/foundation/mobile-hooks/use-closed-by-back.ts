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
    const count = (change: 1 | -1) => {
      const open = (openOn.get(navigation) ?? 0) + change;
      openOn.set(navigation, open);
      navigation.setOptions({ gestureEnabled: open === 0 });
    };
    count(1);
    return () => count(-1);
  }, [isOpen, navigation]);
}

/** How much is open on each screen, such as a map and the homes of one of its pins. */
const openOn = new WeakMap<object, number>();
