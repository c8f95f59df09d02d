import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';

/** The size of texts that have a screen or a dialog to themselves, and would look lost on a tablet. */
export function useLargerOnTablets() {
  const { isTablet, tabletTextMultiplier } = useDeviceInfo();
  const scale = isTablet ? tabletTextMultiplier : 1;
  return (size: number) => ({ fontSize: size * scale, lineHeight: size * scale * 1.5 });
}
