import { AccessibilityInfo, type View } from 'react-native';

/** Screen readers go on from here. */
export function takeFocus(view: View) {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
