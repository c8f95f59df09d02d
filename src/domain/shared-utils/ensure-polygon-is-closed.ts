/** Ends a drawn ring where it began. The list itself is changed. */
export function ensurePolygonIsClosed<Position extends readonly number[]>(ring: Position[]): Position[] {
  const [first] = ring;
  const last = ring.at(-1);
  const isClosed = first?.every((coordinate, axis) => coordinate === last?.[axis]);
  if (first && !isClosed) ring.push(first);
  return ring;
}
