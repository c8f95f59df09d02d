import type { Device } from './device';

/** A phone, but for what `facts` say. */
export function createMemoryDevice(facts: Partial<Device> = {}): Device {
  const windowSize = { width: 390, height: 844 };
  return {
    os: 'android',
    isPad: false,
    brand: '',
    isTablet: () => false,
    appVersion: '5.6.1',
    fontScale: 1,
    getWindowSize: () => windowSize,
    onWindowSizeChange: () => () => {},
    ...facts,
  };
}
