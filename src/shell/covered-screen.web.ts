import { useIsFocused } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ViewStyle } from 'react-native';

/**
 * A covered screen would lose its size in a browser. A long list then takes its rows for empty, draws every one of
 * them and forgets its place. So it stays, and the look below hides it in a way that keeps both.
 */
export const COVERED_SCREENS: StackNavigationOptions = { detachPreviousScreen: false };

export function useCoveredLook() {
  return !useIsFocused() && hidden;
}

const hidden = { contentVisibility: 'hidden' } as ViewStyle;
