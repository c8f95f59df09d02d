import type { Box } from '@/platform/device/measure-on-page';

type Size = { width: number; height: number };

const GAP = 8;
/** Between a popover and the window's edges. */
export const MARGIN = 16;

/** Beside its anchor, on the other side where the wanted one lacks room, and never over the window's edge. */
export function placePopover(anchor: Box, content: Size, window: Size, side: 'above' | 'below') {
  const above = anchor.y - GAP - content.height;
  const below = anchor.y + anchor.height + GAP;
  const fitsAbove = above >= MARGIN;
  const fitsBelow = below + content.height <= window.height - MARGIN;
  const isAbove = side === 'above' ? fitsAbove || !fitsBelow : fitsAbove && !fitsBelow;
  const centred = anchor.x + (anchor.width - content.width) / 2;
  return {
    top: isAbove ? Math.max(MARGIN, above) : below,
    left: Math.max(MARGIN, Math.min(centred, window.width - MARGIN - content.width)),
  };
}
