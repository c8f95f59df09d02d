/** Keeps at most so many of a ring's points: those that shape it most, in their order, both ends included. */
export function recursivelySimplifyPolygon<Point extends readonly number[]>(
  points: Point[],
  { maxPoints }: { maxPoints: number },
): Point[] {
  if (points.length <= maxPoints) return points;
  const weights = weigh(points);
  const heaviest = [...weights.keys()]
    .sort((first, second) => (weights[second] ?? 0) - (weights[first] ?? 0))
    .slice(0, maxPoints);
  const kept = new Set(heaviest);
  return points.filter((_, position) => kept.has(position));
}

/**
 * Each stretch of the ring is split at the point farthest from the straight line between its ends, and
 * so on with both halves. A point weighs as much as it stands out, but never more than the one that
 * split its stretch. A finger draws thousands of points, hence a list of stretches in place of calls.
 */
function weigh(points: readonly (readonly number[])[]): number[] {
  const last = points.length - 1;
  const weights = points.map((_, position) => (position === 0 || position === last ? Infinity : 0));
  const stretches = [{ from: 0, to: last, limit: Infinity }];
  for (let stretch = stretches.pop(); stretch; stretch = stretches.pop()) {
    const { from, to, limit } = stretch;
    let farthest = { position: -1, distance: -1 };
    for (let position = from + 1; position < to; position++) {
      const distance = distanceToLine(points[position], points[from], points[to]);
      if (distance > farthest.distance) farthest = { position, distance };
    }
    const { position, distance } = farthest;
    if (position < 0) continue;
    const weight = Math.min(limit, distance);
    weights[position] = weight;
    stretches.push({ from, to: position, limit: weight }, { from: position, to, limit: weight });
  }
  return weights;
}

function distanceToLine(
  [x = 0, y = 0]: readonly number[] = [],
  [startX = 0, startY = 0]: readonly number[] = [],
  [endX = 0, endY = 0]: readonly number[] = [],
): number {
  const width = endX - startX;
  const height = endY - startY;
  const length = width ** 2 + height ** 2;
  const share = length > 0 ? ((x - startX) * width + (y - startY) * height) / length : 0;
  const nearest = Math.min(1, Math.max(0, share));
  return Math.hypot(x - startX - nearest * width, y - startY - nearest * height);
}
