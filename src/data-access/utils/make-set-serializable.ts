/**
 * Puts a list in the place of every set that the record holds, at any depth, since JSON writes a set
 * as an empty record. Only the record itself is changed: nested records may be shared with the app's
 * own search, so a changed copy takes their place.
 */
export function makeSetSerializable(record: object): void {
  for (const [key, value] of Object.entries(record)) {
    const serializable = withoutSets(value);
    if (serializable !== value) Object.assign(record, { [key]: serializable });
  }
}

function withoutSets(value: unknown): unknown {
  if (value instanceof Set) return [...value].map(withoutSets);
  if (Array.isArray(value)) return value.map(withoutSets);
  if (!isPlainRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, withoutSets(member)]));
}

function isPlainRecord(value: unknown): value is object {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}
