import { createMemoryDevice } from './memory-device';

export type WindowSize = { width: number; height: number };

/** What the app runs on. All but the window stays as it is while the app runs. */
export type Device = {
  os: 'ios' | 'android';
  /** An iPad. */
  isPad: boolean;
  /** The maker of an Android device, in the maker's own spelling; empty elsewhere. */
  brand: string;
  isTablet: () => boolean;
  /** Three numbers, such as "5.6.1". */
  appVersion: string;
  /** How much larger than usual people want their text. */
  fontScale: number;
  /** Gives the same record until the size changes, so that React can subscribe to it. */
  getWindowSize: () => WindowSize;
  onWindowSizeChange: (listener: () => void) => () => void;
};

export const device: Device = createMemoryDevice();

export function installDevice(adapter: Device) {
  Object.assign(device, adapter);
}
