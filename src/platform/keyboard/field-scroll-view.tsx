import { useRef } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  TextInput,
} from 'react-native';
import { ROOM_BELOW_FIELD } from './room-below-field';

/** Scrolls fields. When the keyboard takes some of its room, the one that is typed into stays in sight. */
export function FieldScrollView({ onLayout, onScroll, onFocus, ...rest }: ScrollViewProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  const height = useRef(0);

  const showField = () => {
    const frame = scroller.current?.getNativeScrollRef();
    // None of this view's own fields: it cannot be measured within.
    if (!frame) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(
      frame,
      (_left, top, _width, fieldHeight) => {
        const wanted = top + fieldHeight + ROOM_BELOW_FIELD - height.current;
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
        height.current = event.nativeEvent.layout.height;
        showField();
        onLayout?.(event);
      }}
      // The keyboard may have led here from the field before.
      onFocus={(event) => {
        showField();
        onFocus?.(event);
      }}
    />
  );
}
