import Constants from 'expo-constants';
import type { Device } from './device';

const SMALLEST_TABLET = 600;

/** The browser passes for an Android device: a tablet if the window is large enough when the app starts. */
export function createBrowserDevice(): Device {
  const readSize = () => ({ width: window.innerWidth, height: window.innerHeight });
  let size = readSize();
  window.addEventListener('resize', () => {
    size = readSize();
  });
  const isTablet = Math.min(size.width, size.height) >= SMALLEST_TABLET;

  return {
    os: 'android',
    isPad: false,
    brand: '',
    isTablet: () => isTablet,
    appVersion: Constants.expoConfig?.version ?? '0.0.0',
    fontScale: 1,
    getWindowSize: () => size,
    onWindowSizeChange: (listener) => {
      window.addEventListener('resize', listener);
      return () => window.removeEventListener('resize', listener);
    },
  };
}
