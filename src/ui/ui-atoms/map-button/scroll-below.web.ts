import type { TouchEvent, WheelEvent } from 'react';
import type { ViewStyle } from 'react-native';

/** How far a list goes on after the finger that has thrown it. */
const GLIDE_MS = 300;
/** Whoever lets the finger rest before it leaves throws nothing. */
const REST_MS = 50;

type Point = { clientX: number; clientY: number };

let list: Element | undefined;
let last = { y: 0, at: 0, speed: 0 };

/** A browser scrolls only what holds the thing on which the finger or the mouse stands, which is not what lies below it. */
export const SCROLL_BELOW = {
  // Otherwise the browser tells of the finger only now and then.
  style: { touchAction: 'none' } as ViewStyle,
  handlers: {
    onTouchStart: ({ currentTarget, touches, timeStamp }: TouchEvent) => {
      const touch = touches[0];
      list = touch && findScrollable(currentTarget, touch);
      last = { y: touch?.clientY ?? 0, at: timeStamp, speed: 0 };
    },
    onTouchMove: ({ touches, timeStamp }: TouchEvent) => {
      const touch = touches[0];
      if (!touch) return;
      const distance = last.y - touch.clientY;
      list?.scrollBy(0, distance);
      last = { y: touch.clientY, at: timeStamp, speed: distance / Math.max(1, timeStamp - last.at) };
    },
    onTouchEnd: ({ timeStamp }: TouchEvent) => {
      const isThrown = timeStamp - last.at < REST_MS;
      if (isThrown && last.speed) list?.scrollBy({ top: last.speed * GLIDE_MS, behavior: 'smooth' });
    },
    onWheel: (event: WheelEvent) => findScrollable(event.currentTarget, event)?.scrollBy(0, event.deltaY),
  },
};

function findScrollable(above: Element, { clientX, clientY }: Point): Element | undefined {
  const below = document.elementsFromPoint(clientX, clientY).find((element) => !above.contains(element));
  for (let element = below; element; element = element.parentElement ?? undefined) {
    const isScrollable = /auto|scroll/.test(getComputedStyle(element).overflowY);
    if (isScrollable && element.scrollHeight > element.clientHeight) return element;
  }
  return undefined;
}
