import type { FavoriteFolder } from '@/api-client/records/user';
import { createStore } from '@/state/entity-store';
import type { Favorite } from './favorite';

type FavoritesState = {
  /** Of all saved homes that the last page was taken from. */
  totalHits: number;
  /** Homes chosen for comparison. */
  compare: readonly unknown[];
  folders: readonly FavoriteFolder[];
  isLoading: boolean;
  /** The page is empty because the last one could not be had. */
  hasLoadFailed: boolean;
  /** Of every saved home, on the page or not. */
  addressIDs: readonly string[];
  previewIDs: readonly string[];
};

/** The entities are one page of saved homes. */
export const favoritesStore = createStore<FavoritesState, Favorite>({
  name: 'favorites',
  initialState: {
    totalHits: 0,
    compare: [],
    folders: [],
    isLoading: false,
    hasLoadFailed: false,
    addressIDs: [],
    previewIDs: [],
  },
});
