import { useRef } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  TextInput,
} from 'react-native';

const ROOM_BELOW_FIELD = 16;

/** Scrolls fields. When the keyboard takes some of its room, the one that is typed into stays in sight. */
export function FieldScrollView({ onLayout, onScroll, ...rest }: ScrollViewProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);

  const showField = (height: number) => {
    const frame = scroller.current?.getNativeScrollRef();
    // None of this view's own fields: it cannot be measured within.
    if (!frame) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(
      frame,
      (_left, top, _width, fieldHeight) => {
        const wanted = top + fieldHeight + ROOM_BELOW_FIELD - height;
        if (wanted > offset.current) scroller.current?.scrollTo({ y: wanted });
      },
      () => {},
    );
  };

  return (
    <ScrollView
      {...rest}
      ref={scroller}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onLayout={(event: LayoutChangeEvent) => {
        showField(event.nativeEvent.layout.height);
        onLayout?.(event);
      }}
    />
  );
}
