import { AppState, Platform } from 'react-native';
import type { Foreground } from './foreground';

// Android has no screen to draw on at such a start.
let hasBeenSeen = Platform.OS !== 'ios' || AppState.currentState !== 'background';
AppState.addEventListener('change', (state) => {
  hasBeenSeen ||= state !== 'background';
});

export const phoneForeground: Foreground = {
  isBehindTheScenes: () => !hasBeenSeen,
  onChange: (listener) => {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
