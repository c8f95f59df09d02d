/** Whether both are sets with the same members, in whatever order. */
export function compareSets(first: unknown, second: unknown): boolean {
  return (
    first instanceof Set &&
    second instanceof Set &&
    first.size === second.size &&
    [...first].every((member) => second.has(member))
  );
}
