import type { UserSearch } from '@/domain/search/user-search';
import { deleteSearch, isIn, updateSearches } from './user-search-lists';

/** What people want of their saved searches and the backend has not taken yet, oldest first. */
export type SearchWishes = {
  /** Recent searches on their way to the saved ones. */
  searchesBeingSaved: readonly UserSearch[];
  /** Searches as they are to become, once for each change. */
  searchesBeingChanged: readonly UserSearch[];
  searchesBeingDeleted: readonly UserSearch[];
  /** Searches whose alerts end with the consent to them. */
  searchesBeingSilenced: readonly UserSearch[];
};

export const NO_WISHES: SearchWishes = {
  searchesBeingSaved: [],
  searchesBeingChanged: [],
  searchesBeingDeleted: [],
  searchesBeingSilenced: [],
};

export const SEARCH_WISHES = Object.keys(NO_WISHES) as (keyof SearchWishes)[];

/** The wish whose turn it is. To one search, one thing happens at a time. */
export function nextWish(kind: keyof SearchWishes, wishes: SearchWishes): UserSearch | undefined {
  const { searchesBeingSaved, searchesBeingSilenced, searchesBeingChanged } = wishes;
  const [next] = wishes[kind];
  if (!next || kind === 'searchesBeingSaved') return next;
  const first = [...searchesBeingSaved, ...searchesBeingSilenced];
  if (kind === 'searchesBeingDeleted') first.push(...searchesBeingChanged);
  return isIn(first, next) ? undefined : next;
}

/** The saved searches as people want them: the very list that the backend gave when nothing is open. */
export function savedAsWanted({
  savedSearches,
  searchesBeingSaved,
  ...changes
}: SearchWishes & { savedSearches: readonly UserSearch[] }): readonly UserSearch[] {
  if (searchesBeingSaved.length === 0) return asWanted(savedSearches, changes);
  const newest = searchesBeingSaved.map((search) => ({ ...search, isSaved: true })).reverse();
  return asWanted([...newest, ...savedSearches], changes);
}

/** The searches without those that are to be deleted, and the others as they were last changed. */
export function asWanted(
  searches: readonly UserSearch[],
  {
    searchesBeingChanged,
    searchesBeingDeleted,
    searchesBeingSilenced,
  }: Omit<SearchWishes, 'searchesBeingSaved'>,
): readonly UserSearch[] {
  const changed = [...searchesBeingSilenced, ...searchesBeingChanged].reduce(
    (held, { searchID, metadata }) => updateSearches(held, searchID, (search) => ({ ...search, metadata })),
    searches,
  );
  return searchesBeingDeleted.reduce((held, search) => deleteSearch(search, held), changed);
}
