import { useSyncExternalStore } from 'react';
import { device, type WindowSize } from './device';

/** The size of the app's window, also after it was turned or split. */
export function useDimensions(_of: 'window' = 'window'): WindowSize {
  return useSyncExternalStore(device.onWindowSizeChange, device.getWindowSize, device.getWindowSize);
}
