// Before the services, which listen to the identity service from the moment they are made.
import '../../sample-backend/accounts-for-tests';

import { filter, firstValueFrom } from 'rxjs';
import type { Case } from '@/api-client/records/case';
import { searchService } from '@/data-access/search/search-service';
import { UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { usersService } from '@/data-access/user/users-service';
import { notificationsService } from '@/features/notifications/mobile-notifications/notifications-service';
import { notificationsStore } from '@/features/notifications/mobile-notifications/notifications-store';
import { favoritesPage } from '@/services/mobile-favorites/favorites-page';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { mobileFavoritesStore } from '@/services/mobile-favorites/mobile-favorites-store';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { openAccountsOf } from '../../sample-backend/accounts-for-tests';
import { settled } from '../../sample-backend/settled-for-tests';
import { startForTests } from '../../sample-backend/start-for-tests';

let backend: Awaited<ReturnType<typeof startForTests>>;
let home: Case | undefined;
let lowestPrice = 0;

beforeAll(async () => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  backend = await startForTests();
  const { email, password } = await openAccountsOf(backend)();
  await firstValueFrom(usersService.signIn(email, password));
  await firstValueFrom(userQuery.status$.pipe(filter((status) => status === UserStatus.LoggedIn)));
  ({
    cases: [home],
  } = await firstValueFrom(searchService.searchListCases({ perPage: 1 })));
  mobileFavoritesService.toggleCase(home);
  await settled();
});
afterAll(() => backend.close());

const ODD_ANSWERS = [
  'null',
  [null, { date: 5, favoriteAddresses: [{ events: 7 }] }],
  { cases: {}, favorites: 'none', totalHits: [] },
  { cases: [{ caseID: 'a', address: 7 }], favorites: [null, { address: {} }], totalHits: 2 },
];

it.each([
  [
    'homes for sale',
    '/search/list/*',
    () => mobileSearchService.updateFilters({ priceMin: ++lowestPrice }),
    () => (mobileSearchStore.value.listResults.on_market?.length ?? 0) > 1,
  ],
  [
    'saved homes',
    '/user/favorites/v2',
    () => favoritesPage.reload(),
    () => mobileFavoritesStore.value.entities.has(home?.address?.addressID ?? ''),
  ],
  [
    'news',
    '/user/notifications',
    () => notificationsService.fetchNotifications(),
    () => !notificationsStore.value.loading.fetchingNotificationItems,
  ],
])('asks for %s again after any odd answer', async (_, path, ask, isShown) => {
  for (const body of ODD_ANSWERS) {
    await backend.disturb({ path, body, times: 2 });
    ask();
    await settled();
    await backend.reset();
    ask();
    await settled();
    expect(isShown()).toBe(true);
    // A stream that an answer has ended asks for nothing.
    expect(await backend.requests()).not.toEqual([]);
  }
});
