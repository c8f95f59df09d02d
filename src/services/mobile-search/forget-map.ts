import { createMobileSearchInitialState, type MobileSearchState } from './mobile-search-state';

/** What the map has found, and the pin that is open. The list keeps its homes. */
export function forgetMap({ answered, failed, filters }: MobileSearchState): Partial<MobileSearchState> {
  const { mapResults, selectedMapPinIds, selectedMapPins } = createMobileSearchInitialState(filters.scope);
  return {
    answered: { list: answered.list },
    failed: { list: failed.list },
    mapResults,
    selectedMapPinIds,
    selectedMapPins,
  };
}
