import { device } from '@/platform/device/device';
import { useDimensions } from '@/platform/device/use-dimensions';
import { deviceKind } from '../mobile-utils/device-kind';

const WIDEST_SINGLE_VIEW = 1024;

/** What the screen runs on, and whether there is room for two views side by side. */
export function useDeviceInfo() {
  const { width } = useDimensions();
  const kind = deviceKind(device);
  return {
    ...kind,
    tabletTextMultiplier: 1.3,
    showSplitView: kind.isTablet && width > WIDEST_SINGLE_VIEW,
  };
}
