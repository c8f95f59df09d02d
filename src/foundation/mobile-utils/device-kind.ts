import type { Device } from '@/platform/device/device';

/** What kind of device the app runs on, as its code asks for it. */
export function deviceKind({ os, isPad, isTablet, brand }: Device) {
  const isIOS = os === 'ios';
  const isAndroid = os === 'android';
  const isIPad = isIOS && isPad;
  const isAndroidTablet = isAndroid && isTablet();
  return {
    isIOS,
    isAndroid,
    isIPad,
    isAndroidTablet,
    isTablet: isIPad || isAndroidTablet,
    isPhone: !isIPad && !isAndroidTablet,
    isIPhone: isIOS && !isIPad,
    isHuawei: isAndroid && brand.toLowerCase() === 'huawei',
  };
}
