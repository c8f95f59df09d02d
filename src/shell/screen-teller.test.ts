import { UserStatus } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { setProp } from '@/state/entity-store';
import { createScreenTeller } from './screen-teller';

jest.useFakeTimers();

const setStatus = (status: UserStatus) => userStore.update(setProp('status', status));

it.each([
  [
    'has for people what they chose there, after a look at something else',
    ['favorites', 'More'],
    'rent',
    9000,
  ],
  ['forgets the place of a search that they have not gone on to', ['Search'], 'rent', 9000],
  ['leaves everything as it is when it is opened once more', [], 'rent', 9000],
  ['begins anew after a search', ['Search', 'SearchResults', 'favorites'], 'on_market', undefined],
  ['begins anew for the next one on the device', ['More', 'sign out', 'Login'], 'on_market', undefined],
])('the start of the search %s', (_, steps, scope, priceMax) => {
  appService.setSearchServices({
    userSearchesService: { clearActiveSearch: () => {} },
    mobileSearchService,
  });
  setStatus(UserStatus.LoggedIn);
  const tellScreen = createScreenTeller();
  tellScreen('SearchIndex');
  mobileSearchService.resetFilters('rent');
  mobileSearchService.updateFilters({ priceMax: 9000 });
  for (const step of steps) {
    if (step === 'sign out') setStatus(UserStatus.Anonymous);
    else tellScreen(step);
    if (step === 'Search') mobileSearchService.updateFilters({ cities: [{ name: 'Odense' }] });
  }
  tellScreen('SearchIndex');
  const { filters } = mobileSearchStore.value;
  expect(filters).toMatchObject({ scope, cities: [] });
  expect(filters.priceMax).toBe(priceMax);
});
