import type { UserSearch } from '@/domain/search/user-search';

type Searches = readonly UserSearch[];

/** Leaves out what is empty. */
export function searchSections(savedSearches: Searches, unSavedSearches: Searches) {
  return [
    { title: 'Gemte søgninger', data: savedSearches },
    { title: 'Seneste søgninger', data: unSavedSearches },
  ].filter(({ data }) => data.length > 0);
}

/** What a press on the heart of a search leads to. One that the backend doesn't know can't be taken off its list. */
export function heartAction({ isSaved, searchID }: UserSearch, isSignedIn: boolean) {
  if (!isSignedIn) return 'signIn';
  return isSaved && searchID ? 'unsave' : 'save';
}
