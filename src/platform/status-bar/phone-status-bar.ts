import { StatusBar as NativeStatusBar } from 'react-native';
import type { StatusBar } from './status-bar';

export const phoneStatusBar: StatusBar = {
  showOverApp: () => NativeStatusBar.setBarStyle('dark-content'),
};
