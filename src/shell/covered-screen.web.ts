import { useIsFocused } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { OUT_OF_SIGHT } from '@/ui/ui-atoms/behind/out-of-sight';

/** A covered screen would lose its size in a browser. So it stays, and the look below hides it. */
export const COVERED_SCREENS: StackNavigationOptions = { detachPreviousScreen: false };

export function useCoveredLook() {
  return !useIsFocused() && OUT_OF_SIGHT;
}
