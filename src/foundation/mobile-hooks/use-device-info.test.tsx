import { renderHook } from '@testing-library/react-native';
import { installDevice } from '@/platform/device/device';
import { createMemoryDevice } from '@/platform/device/memory-device';
import { useDeviceInfo } from './use-device-info';

it.each([
  ['a wide tablet', true, 1100, true],
  ['a tablet held upright', true, 1024, false],
  ['a phone', false, 1100, false],
])('on %s, the map stands beside the list only with room for both', (_device, isTablet, width, isSplit) => {
  const size = { width, height: 800 };
  installDevice(createMemoryDevice({ isTablet: () => isTablet, getWindowSize: () => size }));
  expect(renderHook(useDeviceInfo).result.current.showSplitView).toBe(isSplit);
});
