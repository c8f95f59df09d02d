import { Keyboard as NativeKeyboard } from 'react-native';
import type { Keyboard } from './keyboard';

export const phoneKeyboard: Keyboard = {
  dismiss: () => NativeKeyboard.dismiss(),
  onShow: (listener) => listen('keyboardDidShow', listener),
  onHide: (listener) => listen('keyboardDidHide', listener),
};

function listen(event: 'keyboardDidShow' | 'keyboardDidHide', listener: () => void) {
  const subscription = NativeKeyboard.addListener(event, listener);
  return () => subscription.remove();
}
