import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactElement } from 'react';

/** What is special about covered screens: nothing, the phone's system keeps them as they were. */
export const COVERED_SCREENS: StackNavigationOptions = {};

export function screenLayout({ children }: { children: ReactElement }) {
  return children;
}
