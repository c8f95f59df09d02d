import { useEffect, useRef, useState } from 'react';
import { isMeantForBefore, notePress } from '@/ui/ui-atoms/press-area/double-tap';
import type { PassTouchesProps } from './pass-touches';

export function PassTouches({ anchorBox, onClose, children }: PassTouchesProps) {
  const card = useRef<HTMLDivElement>(null);
  const [openedAt] = useState(() => performance.now());

  useEffect(() => {
    const layer = card.current?.closest<HTMLElement>('body > *');
    if (!layer) return;
    layer.style.pointerEvents = 'none';
    const closing = new AbortController();
    const options = { capture: true, passive: true, signal: closing.signal };
    const press = (event: MouseEvent) => {
      // By keys, or by a screen reader.
      if (layer.contains(event.target as Node)) return;
      const isOnCard = isWithin(card.current?.getBoundingClientRect(), event);
      // It would open again.
      if (isOnCard || isWithin(anchorBox, event)) event.stopPropagation();
      notePress(event.timeStamp);
      if (!isOnCard && !isMeantForBefore(openedAt)) onClose();
    };
    window.addEventListener('click', press, options);
    window.addEventListener('wheel', onClose, options);
    window.addEventListener('touchmove', onClose, options);
    return () => closing.abort();
  }, [anchorBox, openedAt, onClose]);

  return <div ref={card}>{children}</div>;
}

function isWithin(
  box: { x: number; y: number; width: number; height: number } | undefined,
  event: MouseEvent,
) {
  if (!box) return false;
  const [right, down] = [event.clientX - box.x, event.clientY - box.y];
  return right >= 0 && right <= box.width && down >= 0 && down <= box.height;
}
