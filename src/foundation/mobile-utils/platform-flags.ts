import { device } from '@/platform/device/device';
import { deviceKind } from './device-kind';

/** Worked out once, when the app starts. Layout that follows the window's size uses `useDeviceInfo`. */
export const { isIOS, isAndroid, isIPad, isAndroidTablet, isTablet, isPhone, isIPhone, isHuawei } =
  deviceKind(device);
