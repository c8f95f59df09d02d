import type { SavedSearchPolygon, SavedSearchQuery, UserSearch } from '@/domain/search/user-search';

/** The first search that asks for the same homes. */
export function findUserSearchByQuery(
  searches: readonly UserSearch[],
  { query }: Pick<UserSearch, 'query'>,
): UserSearch | undefined {
  const wanted = presentFields(query);
  return searches.find((search) => {
    const given = presentFields(search.query);
    return (
      wanted.size === given.size &&
      [...wanted].every(([field, value]) => isSameValue(value, given.get(field)))
    );
  });
}

function presentFields(query: SavedSearchQuery): Map<string, unknown> {
  const comparable = { ...query, polygon: query.polygon && toCorners(query.polygon) };
  return new Map(Object.entries(comparable).filter(([, value]) => isPresent(value)));
}

/** Storing a search drops its empty sets, which must not make a new search of it. */
function isPresent(value: unknown): boolean {
  return isCollection(value) ? [...value].length > 0 : Boolean(value);
}

/** What else a corner carries depends on who wrote the search. */
function toCorners({ features }: SavedSearchPolygon): string {
  return features.map(({ geometry }) => [...(geometry.coordinates ?? [])].join()).join('|');
}

function isSameValue(first: unknown, second: unknown): boolean {
  if (isCollection(first) && isCollection(second)) {
    const members = new Set(first);
    const others = new Set(second);
    return members.size === others.size && [...members].every((member) => others.has(member));
  }
  if (!isRecord(first) || !isRecord(second)) return first === second;
  const fields = Object.keys(first);
  return (
    fields.length === Object.keys(second).length &&
    fields.every((field) => field in second && isSameValue(first[field], second[field]))
  );
}

/** The app's own searches hold sets, those from the backend lists. */
function isCollection(value: unknown): value is Iterable<unknown> {
  return value instanceof Set || Array.isArray(value);
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}
