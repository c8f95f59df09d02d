// Before the services, which listen to the identity service from the moment they are made.
import '../../../../sample-backend/accounts-for-tests';

import { filter, firstValueFrom, of } from 'rxjs';
import { SearchScope } from '@/api-client/enums';
import type { NotificationSearchCases } from '@/api-client/records/notification';
import { searchService } from '@/data-access/search/search-service';
import { createUnsavedSearch } from '@/data-access/user/conversions/create-unsaved-search';
import { favoritesService } from '@/data-access/user/favorites-service';
import { UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { usersService } from '@/data-access/user/users-service';
import { userNotificationsService } from '@/data-access/user-notifications/user-notifications-service';
import type { UserSearch } from '@/domain/search/user-search';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { installReachability } from '@/platform/reachability/reachability';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';
import { openAccountsOf } from '../../../../sample-backend/accounts-for-tests';
import { settled } from '../../../../sample-backend/settled-for-tests';
import { startForTests } from '../../../../sample-backend/start-for-tests';
import { until } from '../../../../sample-backend/until-for-tests';
import { notificationsQuery } from './notifications-query';
import { notificationsService } from './notifications-service';

const showError = jest.spyOn(toastsService, 'showError').mockImplementation();

type Account = { email: string; password: string };

let backend: Awaited<ReturnType<typeof startForTests>>;
let createAccount: ReturnType<typeof openAccountsOf>;
let account: Account;
const navigate = jest
  .spyOn(appService, 'navigate')
  .mockImplementation((...[name, params]) =>
    appService.setCurrentScreen(params && 'screen' in params ? params.screen : name),
  );

beforeAll(async () => {
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  backend = await startForTests();
  await fetch(`${backend.origin}/control/news`, {
    method: 'PUT',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ delayMs: 0 }),
  });
  createAccount = openAccountsOf(backend);
});
afterAll(() => backend.close());

beforeEach(async () => {
  account = await createAccount();
  await signIn(account);
  await followHomes();
  notificationsService.fetchNotifications();
  await settled();
  await backend.reset();
});
afterEach(async () => {
  await backend.reset();
  await firstValueFrom(usersService.signOut());
});

it.each([204, 200])(
  'asks for news again whenever people open them, also after an empty answer %d',
  async (status) => {
    await backend.disturb({
      path: '/user/notifications',
      status,
      body: status === 200 ? {} : undefined,
      times: 1,
    });
    appService.setCurrentScreen('SearchIndex');
    notificationsService.fetchNotifications();
    await settled();
    expect(shown()).toMatchObject({ notificationItems: [], hasFetchFailed: false });
    appService.setCurrentScreen('NotificationsIndex');
    await settled();
    expect(shown().notificationItems).not.toHaveLength(0);

    appService.setCurrentScreen('SearchIndex');
    appService.setCurrentScreen('NotificationsIndex');
    expect(shown().loading.fetchingNotificationItems).toBe(false);
    await settled();
    expect(await asked('GET', '/user/notifications')).toHaveLength(3);
  },
);

it('lets people read the news without a connection, in place of telling them about that', async () => {
  appService.setCurrentScreen('SearchIndex');
  installReachability({ fetch: async () => ({ isInternetReachable: false }) });
  appService.setCurrentScreen('NotificationsIndex');
  await settled();
  expect(await asked('GET', '/user/notifications')).toEqual([]);
  installReachability({ fetch: async () => ({ isInternetReachable: true }) });
});

it('marks everything as read, in every scope', async () => {
  expect(await firstValueFrom(notificationsQuery.totalNotificationsCount$)).toBeGreaterThan(1);
  notificationsService.toggleScope('favorites');
  notificationsService.viewAllNotifications();
  await settled();
  expect(await firstValueFrom(notificationsQuery.totalNotificationsCount$)).toBe(0);
  expect(await asked('GET', '/user/notifications')).toHaveLength(1);

  notificationsService.viewAllNotifications();
  await settled();
  expect(await asked('GET', '/user/notifications')).toHaveLength(1);
});

it('says when one of several marks is refused, which leaves only that unread', async () => {
  const marks = shown().notificationItems.flatMap(({ favoriteAddresses = [], savedSearches = [] }) => [
    ...favoriteAddresses.flatMap(({ events }) => events),
    ...savedSearches,
  ]);
  const [refused] = marks;
  if (!refused || !('notificationID' in refused)) throw new Error('The sample homes lack news about a home');
  await backend.disturb({ path: `/user/notifications/${refused.notificationID}/viewed`, status: 500 });
  notificationsService.viewAllNotifications();
  await settled();
  const sent = await asked('POST', '/viewed');
  expect(new Set(sent.map(({ path }) => path)).size).toBe(marks.length);
  expect(await firstValueFrom(notificationsQuery.totalNotificationsCount$)).toBe(1);
  expect(showError).toHaveBeenCalledTimes(1);
});

it('marks what a lost request has left unread', async () => {
  await backend.disturb({ path: '/user/notifications/*/viewed', status: 500, times: 1 });
  notificationsService.viewAllNotifications();
  await settled();
  expect(await firstValueFrom(notificationsQuery.totalNotificationsCount$)).toBe(0);
});

it('marks the news of a home that was opened without a connection once there is one', async () => {
  const [{ events = [], address } = {}] = newsAboutHomes();
  await backend.disturb({ path: '/user/notifications/*/viewed', cut: true });
  notificationsService.viewAddressNotification(
    events.map(({ notificationID }) => notificationID),
    address?.addressID,
  );
  await until(async () => (await asked('POST', '/viewed')).length === 3 * events.length);
  await settled();
  expect(newsAboutHomes()[0]?.newNotificationsAmount).toBeGreaterThan(0);

  await backend.reset();
  appService.setCurrentScreen('no-internet');
  await until(() => newsAboutHomes()[0]?.newNotificationsAmount === 0);
  appService.setCurrentScreen('PresentationSoldAddress');
  await settled();
  expect(await asked('POST', '/viewed')).toHaveLength(events.length);
});

it('opens the homes behind the news about a search, which are read once they are there', async () => {
  const day = shown().notificationItems.find(({ savedSearches }) => savedSearches?.length);
  const [search] = day?.savedSearches ?? [];
  if (!day || !search) throw new Error('The sample homes lack news about a search');

  await backend.disturb({ path: '/user/notifications/saved-search/*', status: 500, times: 1 });
  notificationsService.viewSearchNotification(search.savedSearchID, day.date);
  expect(shown().search.loading).toBe(true);
  expect(navigate).toHaveBeenLastCalledWith('Notifications', { screen: 'NotificationsSearch' });
  await settled();
  expect(shown().search).toMatchObject({ loading: false, hasFailed: true });
  expect(await asked('POST', '/viewed')).toEqual([]);

  appService.setCurrentScreen('no-internet');
  appService.setCurrentScreen('NotificationsSearch');
  await settled();
  expect(shown().search).toMatchObject({ loading: false, hasFailed: false, view: 'list', date: day.date });
  expect(shown().search.cases.isNew).toHaveLength(search.newCases ?? 0);
  expect(await firstValueFrom(notificationsQuery.currentNotificationSearch$)).toMatchObject({
    savedSearchName: 'Fyn',
    newNotificationsAmount: 0,
  });

  notificationsService.viewSearchNotification('another', day.date);
  expect(shown().search.cases.isNew).toEqual([]);
});

it('leaves people at a pin on the map while its homes are asked for anew, and begins with the list next time', async () => {
  const day = shown().notificationItems.find(({ savedSearches }) => savedSearches?.length);
  const [search] = day?.savedSearches ?? [];
  if (!day || !search) throw new Error('The sample homes lack news about a search');
  const open = () => notificationsService.viewSearchNotification(search.savedSearchID, day.date);
  open();
  await settled();
  open();
  notificationsService.setSearchView('map');
  notificationsService.updateSelectedMapPinIds(['case']);
  await settled();
  expect(shown().search).toMatchObject({ loading: false, view: 'map', selectedPinIDs: ['case'] });
  open();
  expect(shown().search.view).toBe('list');
});

it('leaves the news about a search unread for whoever went back before its homes came', async () => {
  const day = shown().notificationItems.find(({ savedSearches }) => savedSearches?.length);
  const [search] = day?.savedSearches ?? [];
  if (!day || !search) throw new Error('The sample homes lack news about a search');
  notificationsService.viewSearchNotification(search.savedSearchID, day.date);
  appService.setCurrentScreen('NotificationsIndex');
  await settled();
  expect(shown().search.loading).toBe(false);
  expect(await asked('POST', '/viewed')).toEqual([]);
});

it('leaves homes without a place off the map, and lets pins be selected until the homes change', async () => {
  const { cases } = await firstValueFrom(searchService.searchListCases({ perPage: 2 }));
  const [placed, unplaced] = cases;
  if (!placed?.coordinates || !unplaced) throw new Error('The sample homes lack two for sale');
  const open = async (answer: NotificationSearchCases) => {
    jest.spyOn(userNotificationsService, 'getCasesFromSearchNotification').mockReturnValueOnce(of(answer));
    notificationsService.viewSearchNotification('a', '2030-01-01');
    await settled();
  };

  await open({ isNew: [placed, { ...unplaced, coordinates: undefined }] });
  expect(shown().search.cases).toMatchObject({ priceChanges: [], previews: [] });
  expect(shown().search.bbox?.[0]).toBeCloseTo(placed.coordinates.lon - 0.01);
  notificationsService.updateSelectedMapPinIds([placed.caseID]);
  await settled();
  expect(await firstValueFrom(notificationsQuery.search.selectedPins$)).toEqual([placed]);

  await open({});
  expect(shown().search).toMatchObject({ selectedPinIDs: [], bbox: MAP_CONSTANTS.DEFAULT_BOUNDING_BOX });
});

it.each([
  ['a home that is for sale', 'case', 'PresentationOnMarketAddress', { caseID: 'case' }],
  ['any other home', undefined, 'PresentationSoldAddress', { addressID: 'address' }],
])('opens the page of %s', (_, caseID, route, params) => {
  notificationsService.viewAddressNotification([], 'address', caseID);
  expect(navigate).toHaveBeenLastCalledWith(route, params);
});

it('shows the next user of the phone nothing of the last one', async () => {
  const next = await createAccount();
  await backend.disturb({ path: '/user/notifications', delayMs: 60, times: 1 });
  notificationsService.fetchNotifications();
  await firstValueFrom(usersService.signOut());
  expect(shown()).toMatchObject({ notificationItems: [], loading: { fetchingNotificationItems: false } });

  await signIn(next);
  await settled();
  expect(shown().notificationItems).toEqual([]);
  await firstValueFrom(usersService.signOut());
  await signIn(account);
  await settled();
  expect(shown().notificationItems).not.toEqual([]);
});

it('fetches the news of what the user has just agreed to hear of', async () => {
  await firstValueFrom(usersService.updateUser({ consent: { favorites: true, searches: false } }));
  await settled();
  expect(newsAboutSearches()).toEqual([]);
  await firstValueFrom(usersService.updateUser({ consent: { favorites: true, searches: true } }));
  await settled();
  expect(newsAboutSearches()).not.toEqual([]);
});

it.each([
  ['when asked', () => notificationsService.fetchNotifications()],
  ['with the next screen', () => appService.setCurrentScreen('MoreIndex')],
])('keeps the news when new ones cannot be had, says so, and fetches again %s', async (_, fetchAgain) => {
  const { notificationItems } = shown();
  await backend.disturb({ path: '/user/notifications', status: 500 });
  notificationsService.fetchNotifications();
  await settled();
  expect(shown()).toMatchObject({
    notificationItems,
    hasFetchFailed: true,
    loading: { fetchingNotificationItems: false },
  });
  await backend.reset();
  fetchAgain();
  await settled();
  expect(shown().hasFetchFailed).toBe(false);
});

it('lets the news about a saved search go once the backend has deleted it', async () => {
  await firstValueFrom(userSearchesService.fetchSavedSearches());
  expect(newsAboutSearches()).not.toEqual([]);
  await backend.disturb({ method: 'DELETE', path: '/user/searches/*', delayMs: 200 });
  for (const search of userSearchesStore.value.savedSearches) userSearchesService.delete(search);
  await until(() => newsAboutSearches().length === 0);
});

it('calls a search in the news by its new name', async () => {
  await firstValueFrom(userSearchesService.fetchSavedSearches());
  const [search] = userSearchesStore.value.savedSearches;
  if (!search) throw new Error('The saved search is missing');
  userSearchesService.update({ ...search, metadata: { ...search.metadata, name: 'Sommerhuset' } });
  await until(() => newsAboutSearches()[0]?.savedSearchName === 'Sommerhuset');
});

it('lets the news about a saved home go with its heart', async () => {
  const { address } = newsAboutHomes()[0] ?? {};
  if (!address) throw new Error('The sample homes lack news about a home');
  await firstValueFrom(favoritesService.toggleFavorite(address));
  await until(() => newsAboutHomes().length === 0);
});

it('says that a search was deleted on another device, and lets its news go', async () => {
  await firstValueFrom(userSearchesService.fetchSavedSearches());
  const day = shown().notificationItems.find(({ savedSearches }) => savedSearches?.length);
  const [search] = userSearchesStore.value.savedSearches;
  if (!day || !search) throw new Error('The sample homes lack news about a search');
  notificationsService.viewSearchNotification(search.searchID, day.date);
  await settled();
  await firstValueFrom(usersService.deleteSearch(search));
  notificationsService.viewSearchNotification(search.searchID, day.date);
  await settled();
  expect(shown().search).toMatchObject({
    loading: false,
    hasFailed: false,
    isSearchGone: true,
    // The message takes the place of its homes.
    cases: { isNew: [], priceChanges: [], previews: [] },
  });
  expect(newsAboutSearches()).toEqual([]);
  expect(userSearchesStore.value.savedSearches).toEqual([]);
});

it.each([
  [
    'agrees no more to hear of searches',
    () => firstValueFrom(usersService.updateUser({ consent: { favorites: true, searches: false } })),
  ],
  ['deletes it', async (search: UserSearch) => userSearchesService.delete(search)],
])('closes the homes behind the news about a search when the user %s', async (_, giveUp) => {
  await firstValueFrom(userSearchesService.fetchSavedSearches());
  const day = shown().notificationItems.find(({ savedSearches }) => savedSearches?.length);
  const [search] = userSearchesStore.value.savedSearches;
  if (!day || !search) throw new Error('The sample homes lack news about a search');
  notificationsService.viewSearchNotification(search.searchID, day.date);
  await settled();
  const close = jest.fn();
  const closing = notificationsQuery.searchClosed$.subscribe(close);

  await firstValueFrom(usersService.updateUser({ consent: { favorites: false, searches: true } }));
  await settled();
  expect(close).not.toHaveBeenCalled();
  await giveUp(search);
  await until(() => close.mock.calls.length === 1);
  closing.unsubscribe();
});

it('asks for no news when the saved searches go because of a sign-out', async () => {
  await firstValueFrom(userSearchesService.fetchSavedSearches());
  await firstValueFrom(usersService.signOut());
  await settled();
  expect(await asked('GET', '/user/notifications')).toEqual([]);
});

function shown() {
  return notificationsQuery.getValue();
}

function newsAboutSearches() {
  return shown().notificationItems.flatMap(({ savedSearches = [] }) => savedSearches);
}

function newsAboutHomes() {
  return shown().notificationItems.flatMap(({ favoriteAddresses = [] }) => favoriteAddresses);
}

/** A saved home and a saved search, both with news. */
async function followHomes() {
  const { cases } = await firstValueFrom(
    searchService.searchListCases({ perPage: 1, filterOpenHouse: true }),
  );
  const [listing] = cases;
  if (listing?.address) await firstValueFrom(favoritesService.toggleFavorite(listing.address));
  await firstValueFrom(
    usersService.storeSearch({
      ...createUnsavedSearch(),
      searchID: '',
      metadata: { name: 'Fyn' },
      query: { scope: SearchScope.OnMarket, provinces: ['Fyn'] },
    }),
  );
  await firstValueFrom(usersService.updateUser({ consent: { favorites: true, searches: true } }));
}

async function asked(method: string, path: string) {
  return (await backend.requests()).filter(
    (request) => request.method === method && request.path.endsWith(path),
  );
}

async function signIn({ email, password }: Account) {
  await firstValueFrom(usersService.signIn(email, password));
  await firstValueFrom(userQuery.status$.pipe(filter((status) => status === UserStatus.LoggedIn)));
}
