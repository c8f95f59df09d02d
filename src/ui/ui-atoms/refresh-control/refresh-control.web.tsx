import { useEffect, useEffectEvent, useRef } from 'react';
import { type RefreshControlProps, View, type ViewInstance } from 'react-native';

const PULL = 80;

/** Browsers pull down a whole page or nothing. */
export function RefreshControl({ style, children, onRefresh }: RefreshControlProps) {
  const frame = useRef<ViewInstance>(null);
  const refresh = useEffectEvent(() => onRefresh?.());
  useEffect(() => {
    // In a browser, a view is an element of the page.
    const element = frame.current as unknown as HTMLElement;
    let pulledFrom: number | undefined;
    const begin = ({ touches }: TouchEvent) => {
      const isAtTop = touches.length === 1 && !element.firstElementChild?.scrollTop;
      pulledFrom = isAtTop ? touches[0]?.clientY : undefined;
    };
    const end = ({ changedTouches: [touch] }: TouchEvent) => {
      if (pulledFrom !== undefined && touch && touch.clientY - pulledFrom > PULL) refresh();
      pulledFrom = undefined;
    };
    element.addEventListener('touchstart', begin, { passive: true });
    element.addEventListener('touchend', end);
    return () => {
      element.removeEventListener('touchstart', begin);
      element.removeEventListener('touchend', end);
    };
  }, []);
  return (
    <View ref={frame} style={style}>
      {children}
    </View>
  );
}
