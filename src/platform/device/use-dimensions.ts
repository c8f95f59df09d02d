import { use, useMemo, useSyncExternalStore } from 'react';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { device, type WindowSize } from './device';

/**
 * The size of the app's window, also after it was turned or split. Below version 15, Android leaves out its own bars
 * when it is asked for that, although the app draws beneath them: sheets would end short of the screen's edge.
 */
export function useDimensions(_of: 'window' = 'window'): WindowSize {
  const told = useSyncExternalStore(device.onWindowSizeChange, device.getWindowSize, device.getWindowSize);
  const drawn = use(SafeAreaFrameContext);
  // Nothing is drawn yet when the app has only just started.
  const { width, height } = drawn?.height ? drawn : told;
  return useMemo(() => ({ width, height }), [width, height]);
}
