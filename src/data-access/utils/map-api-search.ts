import type { UserSearch } from '@/domain/search/user-search';

/** The search as the backend takes it, with a query of its own that may be changed before sending. */
export function mapApiSearch(userSearch: UserSearch): UserSearch {
  return { ...userSearch, query: { ...userSearch.query } };
}
