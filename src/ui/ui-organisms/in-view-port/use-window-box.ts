import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { measureOnPage } from '@/platform/device/measure-on-page';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import type { WindowBox } from './is-in-window';

const MEASURE_EVERY_MS = 200;

/** Tells again and again where a view stands in the window, for as long as it is watched. */
export function useWindowBox(onMeasure: (box: WindowBox) => void, isWatched = true) {
  const view = useRef<ViewInstance>(null);
  const report = useEffectEvent(onMeasure);
  // Nothing comes into the window on a page that another one covers.
  const isOnScreen = use(IsOnScreen);

  useEffect(() => {
    if (!isWatched || !isOnScreen) return;
    let isWatching = true;
    const timer = setInterval(() => {
      measureOnPage(view.current, ({ x, y, width, height }) => {
        // Without a layout yet, the answer holds zeros or nothing at all.
        if (!isWatching || !width || !height || x == null || y == null) return;
        report({ top: y, bottom: y + height, right: x + width });
      });
    }, MEASURE_EVERY_MS);
    return () => {
      isWatching = false;
      clearInterval(timer);
    };
  }, [isWatched, isOnScreen]);

  return view;
}
