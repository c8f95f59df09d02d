import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';

const BAR_HEIGHT = 64;
const USUAL_STATUS_BAR_HEIGHT = 24;

/** How much of the upper edge the header of an `AnimatedHeaderPage` takes, and what of that is the phone's. */
export function useHeaderHeight() {
  const statusBarHeight = useStatusBarHeight() || USUAL_STATUS_BAR_HEIGHT;
  return { statusBarHeight, height: BAR_HEIGHT + statusBarHeight };
}
