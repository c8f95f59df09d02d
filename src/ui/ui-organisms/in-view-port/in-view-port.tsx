import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { isInWindow } from './is-in-window';
import { useWindowBox } from './use-window-box';

type InViewPortProps = {
  children: ReactNode;
  /** Told when the children have come fully into the window, and when they have left it. */
  onChange: (isVisible: boolean) => void;
  /** Tells only the first time that they come into the window. */
  triggerOnce?: boolean;
};

/** Measures by itself, so that it works inside whatever scrolls. */
export function InViewPort({ children, onChange, triggerOnce = true }: InViewPortProps) {
  const wasVisible = useRef(false);
  const [isDone, setIsDone] = useState(false);
  const window = useDimensions('window');
  const view = useWindowBox((box) => {
    const isVisible = isInWindow(box, window);
    if (isVisible === wasVisible.current) return;
    wasVisible.current = isVisible;
    setIsDone(triggerOnce);
    onChange(isVisible);
  }, !isDone);

  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
}

export default InViewPort;
