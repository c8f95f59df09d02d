import { AppState, type AppStateStatus, Platform } from 'react-native';
import type { Foreground } from './foreground';

// Android has no screen to draw on at such a start.
let hasBeenSeen = Platform.OS !== 'ios' || AppState.currentState !== 'background';

/** An iPhone leaves about this long to an app that people have left. */
const SLEEPS_AFTER_MS = 5000;
// Not by the clock of `performance`, which stands still while the phone itself sleeps.
let hiddenAt = AppState.currentState === 'background' ? Date.now() : undefined;
let wokeAt = Number.NEGATIVE_INFINITY;

AppState.addEventListener('change', (state) => {
  hasBeenSeen ||= state !== 'background';
  if (state === 'background') {
    hiddenAt ??= Date.now();
    return;
  }
  if (isAsleep()) wokeAt = Date.now();
  hiddenAt = undefined;
});

function isAsleep() {
  return hiddenAt !== undefined && Date.now() - hiddenAt > SLEEPS_AFTER_MS;
}

export const phoneForeground: Foreground = {
  isBehindTheScenes: () => !hasBeenSeen,
  onChange: (listener) => {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
  onReturn: (listener) => onState('active', listener),
  onLeave: (listener) => onState('background', listener),
  hasSleptSince: (time) => isAsleep() || wokeAt >= time,
};

function onState(awaited: AppStateStatus, listener: () => void) {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === awaited) listener();
  });
  return () => subscription.remove();
}
