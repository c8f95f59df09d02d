import { appService } from '@/foundation/mobile-app-state/app-service';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { createScreenTeller } from './screen-teller';

jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it.each([
  [
    'has for people what they chose there, after a look at something else',
    ['favorites', 'More'],
    'rent',
    9000,
  ],
  ['forgets the place of a search that they have not gone on to', ['Search'], 'rent', 9000],
  ['begins anew after a search', ['Search', 'SearchResults', 'favorites'], 'on_market', undefined],
])('the start of the search %s', (_, screens, scope, priceMax) => {
  appService.setSearchServices({
    userSearchesService: { clearActiveSearch: () => {} },
    mobileSearchService,
  });
  const tellScreen = createScreenTeller();
  tellScreen('SearchIndex');
  mobileSearchService.resetFilters('rent');
  mobileSearchService.updateFilters({ priceMax: 9000 });
  for (const screen of screens) {
    tellScreen(screen);
    if (screen === 'Search') mobileSearchService.updateFilters({ cities: [{ name: 'Odense' }] });
  }
  tellScreen('SearchIndex');
  const { filters } = mobileSearchStore.value;
  expect(filters).toMatchObject({ scope, cities: [] });
  expect(filters.priceMax).toBe(priceMax);
});
