import { createStore } from '@/state/entity-store';
import { createMobileSearchInitialState, type MobileSearchState } from './mobile-search-state';

/** The app's one search: what is looked for and what was found. Only the mobile search service writes it. */
export const mobileSearchStore = createStore<MobileSearchState>({
  name: 'mobileSearch',
  initialState: createMobileSearchInitialState(),
});
