import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ViewStyle } from 'react-native';

/** What is special about covered screens: nothing, the phone's system keeps them as they were. */
export const COVERED_SCREENS: StackNavigationOptions = {};

export function useCoveredLook(): ViewStyle | false {
  return false;
}
