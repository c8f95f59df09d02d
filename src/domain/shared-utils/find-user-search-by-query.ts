import type { SavedSearchPolygon, SavedSearchQuery, UserSearch } from '@/domain/search/user-search';

/** The first search that asks for the same homes. */
export function findUserSearchByQuery(
  searches: readonly UserSearch[],
  { query }: Pick<UserSearch, 'query'>,
): UserSearch | undefined {
  const wanted = queryText(query);
  return searches.find((search) => queryText(search.query) === wanted);
}

/** Two queries ask for the same homes if their texts are the same. */
export function queryText(query: SavedSearchQuery): string {
  const comparable = { ...query, polygon: query.polygon && toCorners(query.polygon) };
  return toText(Object.fromEntries(Object.entries(comparable).filter(([, value]) => isPresent(value))));
}

/** Storing a search drops its empty sets, which must not make a new search of it. */
function isPresent(value: unknown): boolean {
  return isCollection(value) ? [...value].length > 0 : Boolean(value);
}

/** What else a corner carries depends on who wrote the search. */
function toCorners({ features }: SavedSearchPolygon): string {
  return features.map(({ geometry }) => [...(geometry.coordinates ?? [])].join()).join('|');
}

function toText(value: unknown): string {
  if (isCollection(value)) return `[${[...new Set(value)].map(toText).sort()}]`;
  if (!isRecord(value)) return JSON.stringify(value);
  const fields = Object.entries(value).map(([field, member]) => `${field}:${toText(member)}`);
  return `{${fields.sort()}}`;
}

/** The app's own searches hold sets, those from the backend lists. */
function isCollection(value: unknown): value is Iterable<unknown> {
  return value instanceof Set || Array.isArray(value);
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}
