import { useIsFocused } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/**
 * A covered screen would lose its size in a browser. A long list then takes its rows for empty, draws every one of
 * them and forgets its place. So it stays, and the layout below hides it in a way that keeps both.
 */
export const COVERED_SCREENS: StackNavigationOptions = { detachPreviousScreen: false };

export function screenLayout({ children }: { children: ReactElement }) {
  return <HiddenWhileCovered>{children}</HiddenWhileCovered>;
}

function HiddenWhileCovered({ children }: { children: ReactElement }) {
  return <View style={[styles.screen, !useIsFocused() && hidden]}>{children}</View>;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
const hidden = { contentVisibility: 'hidden' } as ViewStyle;
