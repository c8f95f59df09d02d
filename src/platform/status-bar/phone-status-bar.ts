import Constants from 'expo-constants';
import { StatusBar as NativeStatusBar, Platform } from 'react-native';
import type { StatusBar } from './status-bar';

export const phoneStatusBar: StatusBar = {
  getHeight: () => (Platform.OS === 'android' ? NativeStatusBar.currentHeight : Constants.statusBarHeight),
  showOverApp: () => NativeStatusBar.setBarStyle('dark-content'),
};
