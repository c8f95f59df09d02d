import { createContext, use } from 'react';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';

/** How far below the top of the screen the app begins. */
export const TopOfApp = createContext(0);

/** Ends where the keyboard begins. It has to reach down to the lower edge of the screen. */
export function AboveKeyboard(props: KeyboardAvoidingViewProps) {
  // React Native only knows where it lies within its parent, and takes that for its place on the screen.
  return <KeyboardAvoidingView {...props} behavior="padding" keyboardVerticalOffset={use(TopOfApp)} />;
}
