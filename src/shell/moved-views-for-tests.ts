import { StyleSheet, type ViewProps } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

/** These begin anew, or lose their place or the keyboard, when they are taken off the window. */
const SENSITIVE = ['RNSScreenContainer', 'RCTScrollView', 'TextInput'];

const hadView = new WeakMap<ReactTestInstance, boolean>();

/**
 * Phones draw no view for a box that only arranges others. When it comes to need one, or needs it no longer, they move all
 * that it holds. Finds the boxes to which that has happened since it was last called, by what they hold.
 */
export function findMovedViews(root: ReactTestInstance) {
  return root
    .findAll(({ type }) => String(type) === 'View')
    .filter((box) => {
      const before = hadView.get(box);
      const now = needsView(box.props);
      hadView.set(box, now);
      return before !== undefined && before !== now;
    })
    .flatMap((box) =>
      SENSITIVE.filter((type) => box.findAll((inside) => String(inside.type) === type).length > 0),
    );
}

/** As React Native decides it in `ViewShadowNode.cpp`, as far as the app goes. */
function needsView({ collapsable, 'aria-hidden': isHidden, accessible, id, style, ...props }: ViewProps) {
  const { opacity = 1, transform, display, overflow, zIndex, ...look } = StyleSheet.flatten(style) ?? {};
  const pointerEvents = props.pointerEvents ?? look.pointerEvents;
  return (
    collapsable === false ||
    Boolean(isHidden || accessible || id || transform?.length) ||
    pointerEvents === 'none' ||
    pointerEvents === 'box-only' ||
    opacity !== 1 ||
    display === 'none' ||
    overflow === 'hidden' ||
    zIndex !== undefined
  );
}
