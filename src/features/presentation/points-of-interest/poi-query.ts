import { pointsOfInterestQuery } from '@/data-access/points-of-interest/points-of-interest-query';
import type { TravelTimesByPlace } from '@/domain/shared-utils/travel-times-by-place';
import { selectorFamily } from '@/state/entity-store';
import { poiStore } from './poi-store';

const UNKNOWN: TravelTimesByPlace = {};

export class POIQuery {
  readonly editModal = {
    open$: poiStore.select(({ editModal }) => editModal.open),
    name$: poiStore.select(({ editModal }) => editModal.name),
    searchQuery$: poiStore.select(({ editModal }) => editModal.search.query),
    searchSuggestions$: poiStore.select(({ editModal }) => editModal.search.suggestions),
    lastSearched$: poiStore.select(({ editModal }) => editModal.search.lastSearched),
    selectedAddressSlug$: poiStore.select(({ editModal }) => editModal.search.selectedAddressSlug),
    selectedAddress$: poiStore.select(({ editModal }) => editModal.search.selectedAddress),
  };
  readonly isAdding$ = poiStore.select(({ isAdding }) => isAdding);
  readonly loading$ = poiStore.select(({ loading }) => loading);
  readonly hasFailed$ = poiStore.select(({ hasFailed }) => hasFailed);
  readonly travelType$ = poiStore.select(({ travelType }) => travelType);
  readonly savedPOIs = {
    pointsOfInterest$: pointsOfInterestQuery.pointsOfInterest$,
    /** From one address, for the chosen way to travel. */
    selectTimes: selectorFamily((addressID: string) =>
      poiStore.select(({ entities, travelType }) => {
        const saved = entities.get(addressID);
        return saved?.travelType === travelType ? saved.times : UNKNOWN;
      }),
    ),
  };
}

export const poiQuery = new POIQuery();
