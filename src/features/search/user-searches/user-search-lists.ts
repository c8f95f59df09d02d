import type { UserSearch } from '@/domain/search/user-search';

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

/** Puts the given list itself in order, newest first: a list that a store holds must be copied before. */
export function sortSearches<Search extends UserSearch>(searches: Search[]): Search[] {
  const now = Date.now();
  const lastUse = ({ updatedAt, createdAt }: Search) => new Date(updatedAt ?? createdAt ?? now).getTime();
  return searches.sort((first, second) => lastUse(second) - lastUse(first));
}
