import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

/** Scrolls fields. Browsers keep the one that is typed into in sight. */
export function FieldScrollView(props: ScrollViewProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    const element = scroller.current?.getScrollableNode() as unknown as HTMLElement;
    // Keys scroll what has the focus or holds it. Where there is nothing but text, that is the text as a whole.
    const canScroll = element.scrollHeight > element.clientHeight;
    element.tabIndex = canScroll && !element.querySelector('[tabindex="0"], input') ? 0 : -1;
  });
  return <ScrollView ref={scroller} {...props} keyboardShouldPersistTaps="handled" />;
}
