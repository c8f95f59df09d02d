import { nativeApplicationVersion } from 'expo-application';
import { brand, DeviceType, deviceType } from 'expo-device';
import { Dimensions, PixelRatio, Platform } from 'react-native';
import type { Device } from './device';

export const phoneDevice: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  isPad: Platform.OS === 'ios' && Platform.isPad,
  brand: (Platform.OS === 'android' && brand) || '',
  isTablet: () => deviceType === DeviceType.TABLET,
  appVersion: nativeApplicationVersion ?? '0.0.0',
  fontScale: PixelRatio.getFontScale(),
  getWindowSize: () => Dimensions.get('window'),
  onWindowSizeChange: (listener) => {
    const subscription = Dimensions.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
