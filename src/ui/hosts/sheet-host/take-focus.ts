import { AccessibilityInfo, type GestureResponderEvent, type View } from 'react-native';

/** Screen readers go on from here. */
export function takeFocus(view: View | GestureResponderEvent['currentTarget']) {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
