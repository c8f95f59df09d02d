import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { Platform } from 'react-native';
import { phoneDevice } from '../device/phone-device';
import type { Orientation } from './orientation';

export const phoneOrientation: Orientation = {
  keepPhonesUpright: async () => {
    // On iOS the app's own description tells phones from tablets.
    if (Platform.OS !== 'android' || phoneDevice.isTablet()) return;
    try {
      await lockAsync(OrientationLock.PORTRAIT_UP);
    } catch (error) {
      console.warn('Failed to keep the phone upright due to:', error);
    }
  },
};
