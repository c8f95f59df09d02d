import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { isInWindow, type WindowBox } from './is-in-window';

type InViewPortProps = {
  children: ReactNode;
  /** Told when the children have come fully into the window, and when they have left it. */
  onChange: (isVisible: boolean) => void;
  /** Tells only the first time that they come into the window. */
  triggerOnce?: boolean;
};

const MEASURE_EVERY_MS = 200;

/** Measures by itself, so that it works inside whatever scrolls. */
export function InViewPort({ children, onChange, triggerOnce = true }: InViewPortProps) {
  const view = useRef<View>(null);
  const wasVisible = useRef(false);
  const window = useDimensions('window');

  const report = useEffectEvent((box: WindowBox) => {
    const isVisible = isInWindow(box, window);
    if (isVisible === wasVisible.current) return;
    wasVisible.current = isVisible;
    onChange(isVisible);
  });
  const isDone = useEffectEvent(() => triggerOnce && wasVisible.current);

  useEffect(() => {
    let isWatching = true;
    const stop = () => {
      isWatching = false;
      clearInterval(timer);
    };
    const timer = setInterval(() => {
      view.current?.measure((_x, _y, width, height, left, top) => {
        // Without a layout yet, the answer holds zeros or nothing at all.
        if (!isWatching || !width || !height || left == null || top == null) return;
        report({ top, bottom: top + height, right: left + width });
        if (isDone()) stop();
      });
    }, MEASURE_EVERY_MS);
    return stop;
  }, []);

  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
}

export default InViewPort;
