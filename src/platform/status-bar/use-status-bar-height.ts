import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/**
 * What the phone's own signs take of the upper edge. It follows the system, which does not know it yet when a
 * message starts the app in the background.
 */
export function useStatusBarHeight() {
  return use(SafeAreaInsetsContext)?.top ?? 0;
}
