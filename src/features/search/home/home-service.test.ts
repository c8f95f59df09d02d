import { map, of, timer } from 'rxjs';
import { startSearch } from '@/services/start-search-for-tests';
import { setProp } from '@/state/entity-store';
import { PREDEFINED_SEARCHES, predefinedSearchLabel } from './quick-start/predefined-search';

it('shows the four newest searches at once, and then how many new homes each has', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  const { userSearchesStore, usersService, homeStore, appService, navigationRef } = startSearch({
    more: () => ({
      ...(require('./home-store') as typeof import('./home-store')),
      ...(require('./home-service') as typeof import('./home-service')),
      ...(require('@/foundation/mobile-app-state/app-service') as typeof import('@/foundation/mobile-app-state/app-service')),
      ...(require('@/foundation/mobile-app-state/navigation-ref') as typeof import('@/foundation/mobile-app-state/navigation-ref')),
    }),
  });
  const count = jest
    .spyOn(usersService, 'fetchSearchStat')
    .mockImplementation(({ priceMin, timeOnMarketMax }) =>
      timer(0).pipe(map(() => (timeOnMarketMax === 3 ? (priceMin ?? 0) : 99))),
    );
  const unsavedSearches = [3, 1, 5, 2, 4].map((day) => ({
    searchID: `day ${day}`,
    query: { scope: 'ON_MARKET' as const, priceMin: day },
    metadata: { name: `Dag ${day}` },
    updatedAt: new Date(2026, 11, day),
  }));
  const order = [...unsavedSearches];
  userSearchesStore.update(setProp('unsavedSearches', unsavedSearches));
  jest.advanceTimersByTime(0);
  const shown = () => homeStore.value.latestSearches;
  expect(shown().map(({ searchID }) => searchID)).toEqual(['day 5', 'day 4', 'day 3', 'day 2']);
  expect(shown()[0]?.pendingStats).toBe(true);
  expect(unsavedSearches).toEqual(order);

  await jest.advanceTimersByTimeAsync(1);
  expect(shown().map(({ newHits }) => newHits?.oneDay)).toEqual([5, 4, 3, 2]);
  expect(homeStore.value.savedSearches).toEqual([]);

  // Filters are changed on other screens, one after the other. They are counted when somebody comes back.
  appService.setCurrentScreen('SearchResults');
  count.mockClear();
  userSearchesStore.update(setProp('unsavedSearches', unsavedSearches.slice(0, 1)));
  jest.advanceTimersByTime(0);
  expect(shown().map(({ searchID }) => searchID)).toEqual(['day 3']);
  expect(count).not.toHaveBeenCalled();
  appService.setCurrentScreen('SearchIndex');
  expect(count).toHaveBeenCalled();

  // On the next day, other homes are new. The old numbers stay until then.
  await jest.advanceTimersByTimeAsync(1);
  const comeBack = async () => {
    count.mockClear();
    appService.setCurrentScreen('SearchResults');
    appService.setCurrentScreen('SearchIndex');
    await jest.advanceTimersByTimeAsync(0);
    expect(shown()[0]?.newHits?.oneDay).toBe(3);
  };
  await comeBack();
  expect(count).not.toHaveBeenCalled();
  jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
  // So do they where the new ones can't be had.
  count.mockReturnValueOnce(of(undefined));
  await comeBack();
  expect(count).toHaveBeenCalled();

  // While another screen opens, this one stays as it is.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: '', name: 'SearchResults' });
  userSearchesStore.update(setProp('unsavedSearches', unsavedSearches.slice(1, 2)));
  jest.advanceTimersByTime(500);
  expect(shown().map(({ searchID }) => searchID)).toEqual(['day 3']);
  appService.setCurrentScreen('SearchResults');
  appService.setCurrentScreen('SearchIndex');
  expect(shown().map(({ searchID }) => searchID)).toEqual(['day 1']);
});

it('offers the large towns and the whole country to those who have not searched yet', () => {
  const labels = 'København, Århus, Odense, Aalborg, Esbjerg, Randers, Horsens, Kolding, Hele Danmark';
  expect(PREDEFINED_SEARCHES.rent.map(predefinedSearchLabel).join(', ')).toBe(labels);
  expect(PREDEFINED_SEARCHES.rent.at(-1)).toEqual({ scope: 'rent' });
});
