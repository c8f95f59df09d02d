/**
 * The fresh records, with the held one in place of each that has not changed. Equal records are so in memory only once,
 * and what shows them sees that there is nothing to draw anew.
 */
export function keepEqual<Value extends object, Id>(
  held: readonly Value[] = [],
  fresh: readonly Value[],
  idOf: (record: Value) => Id,
): Value[] {
  const heldById = new Map(held.map((record) => [idOf(record), record]));
  return fresh.map((record) => {
    const known = heldById.get(idOf(record));
    return known && isEqual(known, record) ? known : record;
  });
}

/** For what came as JSON. */
function isEqual(first: unknown, second: unknown): boolean {
  if (first === second) return true;
  if (typeof first !== 'object' || typeof second !== 'object' || !first || !second) return false;
  if (Array.isArray(first) !== Array.isArray(second)) return false;
  const fields = Object.entries(first);
  return (
    fields.length === Object.keys(second).length &&
    fields.every(
      ([field, value]) => field in second && isEqual(value, (second as Record<string, unknown>)[field]),
    )
  );
}
