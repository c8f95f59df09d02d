import { UserStatus } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import type { SearchFilters } from '@/domain/search/search-filters';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { setProp } from '@/state/entity-store';
import { createScreenTeller } from './screen-teller';

jest.useFakeTimers();

const setStatus = (status: UserStatus) => userStore.update(setProp('status', status));

const BEGINNING = {
  scope: 'on_market',
  cities: [],
  addressTypes: [],
  priceMax: undefined,
  rentMax: undefined,
};
// Homes for sale have a price, those for rent another one.
const CHOICES: Partial<SearchFilters> = { addressTypes: ['condo'], priceMax: 3_000_000, rentMax: 9000 };
const CHOSEN = { scope: 'rent', cities: [], ...CHOICES };

it.each([
  ['has for people what they chose there, after a look at something else', ['favorites', 'More'], CHOSEN],
  ['forgets the place of a search that they have not gone on to', ['Search'], CHOSEN],
  ['leaves everything as it is when it is opened once more', [], CHOSEN],
  ['begins anew after a search', ['Search', 'SearchResults', 'favorites'], BEGINNING],
  ['begins anew for the next one on the device', ['More', 'sign out', 'Login'], BEGINNING],
])('the start of the search %s', (_, steps, expected) => {
  appService.setSearchServices({
    userSearchesService: { clearActiveSearch: () => {} },
    mobileSearchService,
  });
  setStatus(UserStatus.LoggedIn);
  const tellScreen = createScreenTeller();
  tellScreen('SearchIndex');
  mobileSearchService.resetFilters('rent');
  mobileSearchService.updateFilters(CHOICES);
  for (const step of steps) {
    if (step === 'sign out') setStatus(UserStatus.Anonymous);
    else tellScreen(step);
    if (step === 'Search') mobileSearchService.updateFilters({ cities: [{ name: 'Odense' }] });
  }
  tellScreen('SearchIndex');
  const { scope, cities, addressTypes, priceMax, rentMax } = mobileSearchStore.value.filters;
  expect({ scope, cities, addressTypes, priceMax, rentMax }).toEqual(expected);
});
