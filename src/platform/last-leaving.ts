let leftAt = Number.NEGATIVE_INFINITY;

/** Belongs before each call that lets another app or the system take over the screen. */
export function noteLeaving() {
  leftAt = performance.now();
}

export function hasLeftSince(time: number) {
  return leftAt >= time;
}
