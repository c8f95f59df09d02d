import type { UserSearch } from '@/domain/search/user-search';
import { serializeUserSearches } from '@/domain/shared-utils/user-searches-text';

/** Farther back nobody looks. */
const MOST_RECENT_SEARCHES = 100;
/**
 * An Android phone stores a text of more than two million bytes, but can't read it again. Drawn areas are long, and the
 * saved searches stand in the same text.
 */
const LONGEST_TEXT = 1_000_000;

export function isIn(searches: readonly UserSearch[], { searchID }: Pick<UserSearch, 'searchID'>): boolean {
  return searches.some((search) => search.searchID === searchID);
}

/** Changes the search in its place. */
export function updateSearches(
  searches: readonly UserSearch[],
  searchID: string,
  change: (search: UserSearch) => UserSearch,
): UserSearch[] {
  return searches.map((search) => (search.searchID === searchID ? change(search) : search));
}

export function deleteSearch(
  { searchID }: Pick<UserSearch, 'searchID'>,
  searches: readonly UserSearch[],
): UserSearch[] {
  return searches.filter((search) => search.searchID !== searchID);
}

/**
 * Brings in what somebody else has added to a shared list since it was known, and drops what they have deleted. The
 * very same list when they have changed nothing.
 */
export function mergeSearches(
  held: readonly UserSearch[],
  known: readonly UserSearch[],
  shared: readonly UserSearch[],
): readonly UserSearch[] {
  const added = shared.filter((search) => !isIn(known, search) && !isIn(held, search));
  const kept = held.filter((search) => isIn(shared, search) || !isIn(known, search));
  return added.length === 0 && kept.length === held.length ? held : [...kept, ...added];
}

/** Those that were used last, in their places. */
export function withoutOldest(searches: readonly UserSearch[]): readonly UserSearch[] {
  let length = 0;
  const newest = sortSearches([...searches])
    .slice(0, MOST_RECENT_SEARCHES)
    .filter((search) => {
      length += serializeUserSearches(search).length;
      return length <= LONGEST_TEXT;
    });
  return searches.filter((search) => newest.includes(search));
}

/** Puts the given list itself in order, newest first: a list that a store holds must be copied before. */
export function sortSearches<Search extends UserSearch>(searches: Search[]): Search[] {
  const now = Date.now();
  const lastUse = ({ updatedAt, createdAt }: Search) => new Date(updatedAt ?? createdAt ?? now).getTime();
  return searches.sort((first, second) => lastUse(second) - lastUse(first));
}
