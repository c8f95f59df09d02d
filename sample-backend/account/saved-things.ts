import type { UserPointOfInterest } from '@/api-client/records/point-of-interest';
import type { UserConsent } from '@/api-client/records/user';
import type { UserSearch } from '@/domain/search/user-search';

/** Everything that one user keeps with the portal. */
export type SavedThings = {
  consent: UserConsent;
  homes: SavedHome[];
  folders: SavedFolder[];
  searches: StoredSearch[];
  places: UserPointOfInterest[];
  pushTokens: string[];
  /** Ids of the pieces of news that the user has seen. */
  viewedNews: string[];
};

export type SavedHome = {
  /** Of an address, or of the preview of a home that is coming soon. */
  id: string;
  kind: 'address' | 'preview';
  savedAt: string;
  note: string;
};

/** The ids are those of `SavedHome`. */
export type SavedFolder = { folderID: string; name: string; homeIDs: string[] };

/** As it comes from the app, which writes sets as lists and dates as texts. */
export type StoredSearch = Omit<UserSearch, 'createdAt' | 'updatedAt'> & {
  createdAt: string;
  updatedAt: string;
};

export function nothingSaved(): SavedThings {
  return {
    consent: { favorites: false, searches: false },
    homes: [],
    folders: [],
    searches: [],
    places: [],
    pushTokens: [],
    viewedNews: [],
  };
}
