import { AccessibilityInfo, type ViewInstance } from 'react-native';

/** Screen readers go on from here. They find the way back themselves. */
export function takeFocus(view: ViewInstance): () => void {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => {};
}
