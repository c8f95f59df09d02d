import { AccessibilityInfo, type GestureResponderEvent, type View } from 'react-native';

/** Screen readers go on from here. They find the way back themselves. */
export function takeFocus(view: View | GestureResponderEvent['currentTarget']): () => void {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => {};
}
