/** Everywhere in a stored record, these hold a set. */
const SET_FIELDS: ReadonlySet<string> = new Set([
  'addressTypes',
  'energyLabels',
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'roads',
  'placeNames',
  'customAreas',
  'center',
  'coordinates',
]);

/** JSON that keeps the sets of recent and saved searches. */
export function serializeUserSearches(value: unknown): string {
  return JSON.stringify(value, (field, member: unknown) => {
    if (member instanceof Set) return [...member];
    // A search that came from the backend holds lists instead.
    return SET_FIELDS.has(field) && !Array.isArray(member) ? [] : member;
  });
}

export function deserializeUserSearches(text: string) {
  return JSON.parse(text, (field, member: unknown) => {
    if (SET_FIELDS.has(field))
      return Array.isArray(member) && member.length > 0 ? new Set(member) : undefined;
    return field === 'updatedAt' && member ? new Date(member as string) : member;
  });
}
