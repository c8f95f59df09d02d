import type { CasePreview } from '@/api-client/records/case-preview';
import type { Favorite, SavedAddress } from '@/data-access/user/favorite';
import type { BoundingBox } from '@/domain/search/search-filters';
import { createStore } from '@/state/entity-store';

export const FAVORITES_PER_PAGE = 20;

/** What a heart stands for. */
export type SavableHome = SavedAddress | CasePreview;

export type MobileFavoritesState = {
  /** The saved home that waits for the user to confirm its removal. */
  toggled: SavableHome | null;
  /** Homes whose heart waits for the backend, by their id: whether they are to be saved. */
  underWay: ReadonlyMap<string, boolean>;
  map: {
    /** Ids of cases, and of the addresses that are not on the market. */
    selectedPinIds: readonly string[];
    bbox: BoundingBox | null;
  };
  ui: {
    showMap: boolean;
    showSaveModal: boolean;
    confirmDeleteModal: boolean;
  };
  isLoading: boolean;
  /** Pages are counted from 1. */
  filters: { page: number; perPage: number };
  /** How many saved homes stood on other pages when this one was loaded. */
  countElsewhere: number;
};

/** The entities are the page of saved homes that is on screen. */
export const mobileFavoritesStore = createStore<MobileFavoritesState, Favorite>({
  name: 'favoritesMobile',
  initialState: {
    toggled: null,
    underWay: new Map(),
    map: { selectedPinIds: [], bbox: null },
    ui: { showMap: false, showSaveModal: false, confirmDeleteModal: false },
    isLoading: false,
    filters: { page: 1, perPage: FAVORITES_PER_PAGE },
    countElsewhere: 0,
  },
});
