type Slots = {
  /** The number of the first card that a carousel follows. */
  start: number;
  /** How many cards further each next one stands. */
  divisor: number;
};

/** The homes of the carousel that follows the card at this index, if one does. */
export function groupAfter<Home>(
  groups: readonly (readonly Home[])[],
  index: number,
  { start, divisor }: Slots,
): readonly Home[] | undefined {
  const slot = (index + 1 - start) / divisor;
  return Number.isInteger(slot) ? groups[slot] : undefined;
}
