import type { LocationSearchResult } from '@/api-client/records/location';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { TravelTimesByPlace } from '@/domain/shared-utils/travel-times-by-place';
import type { TravelPoint, TravelType } from '@/platform/travel-times/travel-times';
import { createStore } from '@/state/entity-store';
import type { SearchedText } from '@/ui/ui-molecules/search-suggestions/suggestion-state';

/** The id is that of its address, which may still be on its way. */
export type NewPlace = { name: string; addressID?: string; address?: AddressModel | null };

export type PoiState = {
  /** Where the user adds a place. */
  editModal: {
    open: boolean;
    /** What the place is called at first. */
    name?: string;
    search: {
      query: string;
      suggestions?: LocationSearchResult;
      lastSearched?: SearchedText;
      /** The id of the address that was picked. */
      selectedAddressSlug?: string;
      selectedAddress?: AddressModel | null;
    };
  };
  /** A new place has not been kept yet. */
  isAdding: boolean;
  /** The last one that was left or could not be kept. Whoever tries again finds it as it was. */
  unsavedPlace?: NewPlace;
  loading: boolean;
  /** The times of the address on screen did not come. */
  hasFailed: boolean;
  travelType: TravelType;
};

/** How long it takes from one address to the user's places. */
type SavedPOIs = {
  id: string;
  address: TravelPoint;
  /** How one travels in `times`. */
  travelType?: TravelType;
  times: TravelTimesByPlace;
};

export const poiInitialState: PoiState = {
  editModal: { open: false, search: { query: '' } },
  isAdding: false,
  loading: false,
  hasFailed: false,
  travelType: 'car',
};

/** Each page that is open has its own address here; the active one is on screen. */
export const poiStore = createStore<PoiState, SavedPOIs>({
  name: 'mobilePointsOfInterests',
  initialState: poiInitialState,
});
