/** Phones widen the touch area by themselves. */
export function TouchReach(_: { reach: number }) {
  return null;
}
