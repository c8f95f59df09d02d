import type { AccessibilityActionEvent } from 'react-native';
import type { Pair } from './slider-values';

export type ThumbControls = {
  values: Pair;
  /** Where so many steps lead. */
  after: (steps: number) => Pair;
  onStep: (values: Pair) => void;
  onEnd: (values: Pair) => void;
};

/** How a thumb is moved without dragging it: here by a screen reader, in browsers by keys. */
export function thumbControls({ after, onEnd }: ThumbControls): object {
  return {
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onEnd(after(nativeEvent.actionName === 'increment' ? 1 : -1)),
  };
}
