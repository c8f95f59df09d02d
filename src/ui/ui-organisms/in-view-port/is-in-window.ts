/** Where something stands in the window, in points from its top left corner. */
export type WindowBox = { top: number; bottom: number; right: number };

// Measured edges are off by a hair on screens whose points are not whole pixels.
const TOLERANCE = 0.5;

/** What sticks out at the left alone still counts. */
export function isInWindow({ top, bottom, right }: WindowBox, window: { width: number; height: number }) {
  return (
    top >= -TOLERANCE && bottom <= window.height + TOLERANCE && right > 0 && right <= window.width + TOLERANCE
  );
}
