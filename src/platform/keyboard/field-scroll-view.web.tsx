import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { focusedField } from './focused-field';
import { ROOM_BELOW_FIELD } from './room-below-field';

/** Scrolls fields. When the keyboard takes some of its room, the one that is typed into stays in sight. */
export function FieldScrollView({ onLayout, ...rest }: ScrollViewProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  const elementOf = () => scroller.current?.getScrollableNode() as unknown as HTMLElement;
  useEffect(() => {
    const element = elementOf();
    // Keys scroll what has the focus or holds it. Where there is nothing but text, that is the text as a whole.
    const canScroll = element.scrollHeight > element.clientHeight;
    element.tabIndex = canScroll && !element.querySelector('[tabindex="0"], input') ? 0 : -1;
    // For what the browser shows by itself, such as the field that has just got the focus.
    element.style.scrollPaddingBottom = `${ROOM_BELOW_FIELD}px`;
  });
  return (
    <ScrollView
      ref={scroller}
      {...rest}
      keyboardShouldPersistTaps="handled"
      onLayout={(event) => {
        showField(elementOf());
        onLayout?.(event);
      }}
    />
  );
}

/** Some browsers do so by themselves, but are content when its upper edge shows. */
function showField(frame: HTMLElement) {
  const field = focusedField();
  if (!field || !frame.contains(field)) return;
  const missing =
    field.getBoundingClientRect().bottom + ROOM_BELOW_FIELD - frame.getBoundingClientRect().bottom;
  if (missing > 0) frame.scrollTop += missing;
}
