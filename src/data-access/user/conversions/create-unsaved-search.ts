import type { UserSearch } from '@/domain/search/user-search';

/** A recent search that nobody has filled in yet, so without a name. */
type UnsavedSearch = Omit<UserSearch, 'metadata'> & { metadata: Partial<UserSearch['metadata']> };

export function createUnsavedSearch(): UnsavedSearch {
  const now = new Date();
  return { searchID: String(now.getTime()), metadata: {}, query: {}, updatedAt: now };
}
