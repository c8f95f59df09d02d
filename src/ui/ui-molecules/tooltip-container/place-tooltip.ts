export type Anchor = { width: number; height: number; pageX: number; pageY: number };
type Size = { width: number; height: number };

const WIDEST = 320;
const MARGIN = 16;
const ARROW_SIZE = 16;
const ARROW_INSET = 8;

/** Centred on the anchor, but never over the window's edge. The arrow stays on the anchor's middle. */
export function placeTooltip(anchor: Anchor, window: Size) {
  const width = Math.max(0, Math.min(WIDEST, window.width - 2 * MARGIN));
  const centre = anchor.pageX + anchor.width / 2;
  const left = Math.max(MARGIN, Math.min(centre - width / 2, window.width - width - MARGIN));
  const arrowLeft = Math.max(
    ARROW_INSET,
    Math.min(width - ARROW_SIZE - ARROW_INSET, centre - left - ARROW_SIZE / 2),
  );
  return { width, left, arrowLeft };
}
