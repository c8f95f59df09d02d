type Point = { x: number; y: number };

/** The path of a line through all points, which are equally far apart. Between two of them it never leaves their range. */
export function smoothPath(points: readonly Point[]): string {
  return points
    .map((point, index) => {
      const before = points[index - 1];
      if (!before) return `M${point.x},${point.y}`;
      const third = (point.x - before.x) / 3;
      return [
        `C${before.x + third},${before.y + riseAt(points, index - 1) / 3}`,
        `${point.x - third},${point.y - riseAt(points, index) / 3}`,
        `${point.x},${point.y}`,
      ].join(' ');
    })
    .join('');
}

/** How much the line rises at a point, for each step to the next one. */
function riseAt(points: readonly Point[], index: number): number {
  const before = riseBetween(points, index - 1);
  const after = riseBetween(points, index);
  // An end takes over what the only stretch beside it leaves open.
  if (before === undefined || after === undefined) {
    const only = before ?? after ?? 0;
    return points.length > 2 ? (3 * only - riseAt(points, index === 0 ? 1 : index - 1)) / 2 : only;
  }
  // A peak or a valley is level, so that the line does not shoot beyond it.
  if (before * after <= 0) return 0;
  const steepest = 2 * Math.min(Math.abs(before), Math.abs(after));
  return Math.sign(after) * Math.min(steepest, Math.abs(before + after) / 2);
}

function riseBetween(points: readonly Point[], index: number) {
  const [one, other] = [points[index], points[index + 1]];
  return one && other && other.y - one.y;
}
