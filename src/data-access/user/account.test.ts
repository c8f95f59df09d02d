import { filter, firstValueFrom, lastValueFrom, take, toArray } from 'rxjs';
import { SearchScope } from '@/api-client/enums';
import { identity } from '@/platform/identity/identity';
import { reset, upsertEntities } from '@/state/entity-store';
import { openAccountsOf } from '../../../sample-backend/accounts-for-tests';
import { settled } from '../../../sample-backend/settled-for-tests';
import { startForTests } from '../../../sample-backend/start-for-tests';
import { pointsOfInterestService } from '../points-of-interest/points-of-interest-service';
import { pointsOfInterestStore } from '../points-of-interest/points-of-interest-store';
import { searchService } from '../search/search-service';
import { userNotificationsService } from '../user-notifications/user-notifications-service';
import { createUnsavedSearch } from './conversions/create-unsaved-search';
import type { SavedAddress } from './favorite';
import { favoritesService } from './favorites-service';
import { favoritesStore } from './favorites-store';
import { UserProvider, UserStatus } from './user';
import { userQuery } from './user-query';
import { UserSearchStatsInterval } from './user-search-stats';
import { userStore } from './user-store';
import { userTokensQuery } from './user-tokens-query';
import { userTokensService } from './user-tokens-service';
import { usersService } from './users-service';

type Account = { email: string; password: string };

/** What the identity service says of a session that it no longer accepts. */
const REFUSAL = {
  status: 400,
  body: { __type: 'NotAuthorizedException', message: 'Access Token has been revoked' },
};

let backend: Awaited<ReturnType<typeof startForTests>>;
let createAccount: ReturnType<typeof openAccountsOf>;
let account: Account;

beforeAll(async () => {
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  backend = await startForTests();
  createAccount = openAccountsOf(backend);
});
afterAll(() => backend.close());

beforeEach(async () => {
  account = await createAccount();
  await backend.reset();
  await signIn();
});
afterEach(async () => {
  await backend.reset();
  await firstValueFrom(usersService.signOut());
});

it('asks for exactly what a sign-in needs', async () => {
  await settled();
  expect(userStore.value.user).toMatchObject({ email: account.email, provider: UserProvider.Email });
  const asked = (await backend.requests()).map(({ method, path }) => `${method} ${path}`);
  expect(asked.sort()).toEqual([
    'GET /user/favorites/ids',
    'GET /user/points_of_interest',
    'POST /identity/GetUser',
    'POST /identity/InitiateAuth',
  ]);
});

it('leaves a signed-in user signed in while the connection is lost', async () => {
  const connection = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('fetch failed'));
  await expect(firstValueFrom(usersService.fetchUser())).rejects.toThrow('network error');
  connection.mockRestore();
  expect(userStore.value).toMatchObject({ status: UserStatus.LoggedIn, isLoading: false });
});

it('lets someone in whose remembered session it could not read at start', async () => {
  userStore.update(reset());
  await signIn();
  expect(userStore.value.user?.email).toBe(account.email);

  const redirect = jest.spyOn(identity, 'signInWithRedirect').mockImplementation(async () => {
    await expect(identity.getCurrentUser()).rejects.toThrow();
  });
  redirect.mockRejectedValueOnce(Object.assign(new Error(), { name: 'UserAlreadyAuthenticatedException' }));
  await firstValueFrom(usersService.federatedSignIn(UserProvider.Google));
  expect(redirect).toHaveBeenCalledTimes(2);
  redirect.mockRestore();
});

it.each([
  ['is out of order', { status: 400 }, true],
  ['shows a page in place of an answer', { body: '<html>Vi er snart tilbage</html>' }, true],
  ['refuses the session', REFUSAL, false],
])('keeps a user, with what they saved, when the identity service %s: %s', async (_, answer, isKept) => {
  const home = await findHome();
  await firstValueFrom(favoritesService.toggleFavorite(home));
  await backend.disturb({ path: '/identity/GetUser', times: 1, ...answer });
  await firstValueFrom(usersService.fetchUser()).catch(() => {});
  expect(userStore.value.status).toBe(isKept ? UserStatus.LoggedIn : UserStatus.Anonymous);
  expect(userStore.value.user !== undefined).toBe(isKept);
  expect(favoritesStore.value.addressIDs).toEqual(isKept ? [home.addressID] : []);
});

it('signs out a user whose account was deleted on another device, and nobody for a refusal alone', async () => {
  await settled();
  await backend.disturb({ path: '/user/favorites/ids', status: 401, times: 1 });
  await expect(firstValueFrom(favoritesService.fetchAllIDs())).rejects.toThrow('401');
  await settled();
  expect(userStore.value.status).toBe(UserStatus.LoggedIn);

  const { tokens } = await identity.fetchAuthSession();
  const headers = { Authorization: `Bearer ${tokens?.accessToken}` };
  await fetch(`${backend.origin}/user/profile`, { method: 'DELETE', headers });
  await expect(firstValueFrom(favoritesService.fetchAllIDs())).rejects.toThrow('401');
  await settled();
  expect(userStore.value).toMatchObject({ user: undefined, status: UserStatus.Anonymous });
});

it('leaves a heart empty that is answered after its user has gone', async () => {
  const home = await findHome();
  await backend.disturb({ path: '/user/addresses/*/favorite', delayMs: 50, status: 200 });
  favoritesService.toggleFavorite(home).subscribe();
  await firstValueFrom(usersService.signOut());
  await settled();
  expect(favoritesStore.value.addressIDs).toEqual([]);
});

it('takes nothing of the last user along when it finds another one', async () => {
  await firstValueFrom(usersService.getUser());
  const { user } = userStore.value;
  if (user) usersService.setUser({ ...user, username: 'another' });
  const statuses: UserStatus[] = [];
  const listening = userQuery.status$.subscribe((status) => statuses.push(status));
  await firstValueFrom(usersService.fetchUser());
  listening.unsubscribe();

  expect(userStore.value).toMatchObject({ user, consent: undefined });
  // Whoever loads something at a sign-in loads it anew.
  expect(statuses).toEqual([UserStatus.LoggedIn, UserStatus.Anonymous, UserStatus.LoggedIn]);
});

it('knows who has signed in as soon as the identity service can tell', async () => {
  await firstValueFrom(usersService.signOut());
  await backend.disturb({ path: '/identity/GetUser', status: 400, times: 2 });
  await signIn();
});

it('forgets everything about a user who signs out, also what is still on its way', async () => {
  await firstValueFrom(usersService.getUser());
  await firstValueFrom(favoritesService.toggleFavorite(await findHome()));
  await backend.disturb({ path: '/identity/GetUser', delayMs: 50 });
  const fetching = lastValueFrom(usersService.fetchUser(), { defaultValue: 'dropped' });
  await firstValueFrom(usersService.signOut());

  expect(await fetching).toBe('dropped');
  expect(userStore.value).toEqual(userStore.initial);
  expect(favoritesStore.value).toEqual(favoritesStore.initial);
});

it.each([
  ['a wrong password', () => usersService.signIn(account.email, 'forkert1'), 'NotAuthorizedException'],
  ['a name that is taken', () => usersService.signUp(account.email, 'hemmelig2'), 'UsernameExistsException'],
  ['a way in that leads nowhere', () => usersService.federatedSignIn(UserProvider.Email), 'Error'],
])('refuses %s and stops loading', async (_, attempt, name) => {
  await firstValueFrom(usersService.signOut());
  await expect(firstValueFrom<unknown>(attempt())).rejects.toMatchObject({ name });
  expect(userStore.value.isLoading).toBe(false);
});

it('names the step that a new account still has to take', async () => {
  await firstValueFrom(usersService.signOut());
  const email = 'ny@mail.example';
  await firstValueFrom(usersService.signUp(email, 'hemmelig1'));
  await expect(firstValueFrom(usersService.signIn(email, 'hemmelig1'))).rejects.toThrow('CONFIRM_SIGN_UP');
});

it('keeps the consent that was given last', async () => {
  await firstValueFrom(usersService.getUser());
  expect(userStore.value.consent).toEqual({ favorites: false, searches: false });
  const consent = { favorites: true, searches: false };
  await firstValueFrom(usersService.updateUser({ consent }));
  await backend.disturb({ method: 'PUT', path: '/user/profile', status: 500 });
  const refused = usersService.updateUser({ consent: { favorites: true, searches: true } });
  await expect(firstValueFrom(refused)).rejects.toThrow('500');
  expect(userStore.value.consent).toEqual(consent);
});

describe('saved homes', () => {
  it('saves a home and removes it again, on whatever page it stands', async () => {
    const home = await findHome();
    expect(await firstValueFrom(favoritesService.toggleFavorite(home))).toBe(home);
    expect(favoritesStore.value.addressIDs).toEqual([home.addressID]);

    const [favorite] = await firstValueFrom(favoritesService.fetchFavorites());
    expect(favorite).toMatchObject({ id: home.addressID, note: '' });
    expect(favoritesStore.value).toMatchObject({ totalHits: 1, isLoading: false });

    await firstValueFrom(favoritesService.fetchFavorites({ page: 2 }));
    await firstValueFrom(favoritesService.toggleFavorite(home));
    expect(favoritesStore.value.addressIDs).toEqual([]);
    expect(await firstValueFrom(favoritesService.fetchFavorites())).toEqual([]);
  });

  it('changes nothing when the backend does not take the heart', async () => {
    const home = await findHome();
    await backend.disturb({ path: '/user/addresses/*/favorite', status: 500, times: 1 });
    await expect(firstValueFrom(favoritesService.toggleFavorite(home))).rejects.toThrow('500');
    expect(favoritesStore.value.addressIDs).toEqual([]);
    await firstValueFrom(favoritesService.toggleFavorite(home));
    expect(favoritesStore.value.addressIDs).toEqual([home.addressID]);
  });
});

describe('saved searches', () => {
  const search = {
    ...createUnsavedSearch(),
    searchID: '',
    metadata: { name: 'Ved vandet' },
    query: {
      scope: SearchScope.OnMarket,
      cities: new Set(['Odense', 'Kerteminde']),
      radius: { radius: 5000, center: new Set([10.4, 55.4]) },
    },
  };

  it('creates, edits and deletes one without losing a place', async () => {
    const { searchID } = await firstValueFrom(usersService.storeSearch(search));
    expect(search.query.radius.center).toEqual(new Set([10.4, 55.4]));
    const [stored] = await firstValueFrom(usersService.fetchSavedSearches());
    expect(stored).toMatchObject({
      searchID,
      query: { cities: ['Odense', 'Kerteminde'], radius: { radius: 5000, center: [10.4, 55.4] } },
    });

    const renamed = { ...search, searchID, metadata: { name: 'Fyn' } };
    expect(await firstValueFrom(usersService.saveSearch(renamed))).toMatchObject({
      metadata: { name: 'Fyn' },
    });
    await firstValueFrom(usersService.deleteSearch(renamed));
    expect(await firstValueFrom(usersService.fetchSavedSearches())).toEqual([]);
  });

  it('keeps the rent at the backend, unless that refuses it', async () => {
    const withRent = { ...search, query: { scope: SearchScope.Rent, rentMax: 9000 } };
    await firstValueFrom(usersService.storeSearch(withRent));
    await backend.disturb({ path: '/user/searches', method: 'POST', status: 400, times: 1 });
    await firstValueFrom(usersService.storeSearch(withRent));
    const stored = await firstValueFrom(usersService.fetchSavedSearches());
    expect(stored.map(({ query }) => query.rentMax)).toEqual([9000, undefined]);
  });

  it('counts hits once, and tries again where a count fails', async () => {
    const intervals = {
      newHits: UserSearchStatsInterval.SevenDays,
      priceDrop: UserSearchStatsInterval.OneDay,
    };
    const inOdense = { ...search, searchID: 'a', query: { cities: ['Odense'], timeOnMarketMax: 100 } };
    const sold = { ...search, searchID: 'b', query: { scope: SearchScope.Sold } };
    const count = () =>
      lastValueFrom(
        usersService
          .fetchSearchStats(intervals, [inOdense, sold], (counted, sevenDays, oneDay) => ({
            ...counted,
            newHits: { sevenDays },
            priceDrop: { oneDay },
          }))
          .pipe(toArray()),
      );
    await backend.reset();
    await backend.disturb({ path: '/search/list/cases', everyNth: 2, status: 500 });
    const [pending, counted] = await count();
    expect(pending).toMatchObject([{ pendingStats: true }, { pendingStats: true }]);
    expect(counted).toMatchObject([
      { searchID: 'a', newHits: { sevenDays: expect.any(Number) }, priceDrop: { oneDay: undefined } },
      { searchID: 'b', newHits: { sevenDays: 0 }, priceDrop: { oneDay: 0 } },
    ]);
    expect(counted?.[0]?.newHits?.sevenDays).toBeGreaterThan(0);

    const asked = async () =>
      (await backend.requests()).filter(({ path }) => path.startsWith('/search')).map(({ query }) => query);
    const first = await asked();
    expect(first).toHaveLength(2);
    expect(first).toContainEqual(expect.objectContaining({ per_page: '1', timeOnMarketMax: '7' }));
    expect(first).toContainEqual(expect.not.objectContaining({ timeOnMarketMax: expect.anything() }));

    await backend.reset();
    const [, countedAnew] = await count();
    expect(countedAnew?.[0]?.priceDrop?.oneDay).toBeGreaterThan(0);
    await count();
    expect(await asked()).toEqual([expect.objectContaining({ lastPriceDropAtMax: '1' })]);
  });
});

describe('own places', () => {
  const work = ['Arbejde|Havnegade 1', { lat: 55.7, lon: 12.5 }] as const;
  const places = () => [...pointsOfInterestStore.value.entities.values()];

  it('keeps a place from before the sign-in until the backend has taken it', async () => {
    await firstValueFrom(usersService.signOut());
    await firstValueFrom(pointsOfInterestService.addPointOfInterest(...work));
    expect(places()).toMatchObject([{ name: work[0], transient: true }]);

    await backend.disturb({ method: 'POST', path: '/user/points_of_interest', status: 500, times: 1 });
    await signIn();
    await settled();
    expect(places()).toMatchObject([{ name: work[0], transient: true }]);

    pointsOfInterestService.fetchMissingPois();
    await settled();
    const [place, ...others] = places();
    expect(place).toMatchObject({ name: work[0] });
    expect(place?.transient).toBeUndefined();
    expect(others).toEqual([]);

    await firstValueFrom(usersService.signOut());
    expect(places()).toEqual([]);
  });

  it('keeps places from before the sign-in in their order, behind those of earlier days', async () => {
    await firstValueFrom(pointsOfInterestService.addPointOfInterest(...work));
    await firstValueFrom(usersService.signOut());
    const added = ['Bedste|Skolevej 5', 'Yoga|Egeparken 22'];
    for (const name of added) {
      await firstValueFrom(pointsOfInterestService.addPointOfInterest(name, work[1]));
      await settled();
    }
    await backend.disturb({ method: 'POST', path: '/user/points_of_interest', delayMs: 50, times: 1 });
    await signIn();
    while (places().length < 3) await settled();
    await settled();
    expect(places().map(({ name }) => name)).toEqual([work[0], ...added]);
  });

  it('asks again for places that did not come at the sign-in, until they are there', async () => {
    await firstValueFrom(pointsOfInterestService.addPointOfInterest(...work));
    await firstValueFrom(usersService.signOut());
    await backend.reset();
    const path = '/user/points_of_interest';
    const asked = async () => (await backend.requests()).filter((request) => request.path === path).length;
    await backend.disturb({ path, status: 503, times: 3 });
    await signIn();
    while ((await asked()) < 3) await settled();
    await settled();
    expect(places()).toEqual([]);

    pointsOfInterestService.fetchMissingPois();
    await settled();
    expect(places()).toHaveLength(1);
    pointsOfInterestService.fetchMissingPois();
    await settled();
    expect(await asked()).toBe(4);
  });

  it('finds a place that the backend has kept though its answer was lost', async () => {
    await firstValueFrom(pointsOfInterestService.addPointOfInterest(...work));
    const held = places();
    pointsOfInterestStore.update(reset());
    const answer = { method: 'POST', path: '/user/points_of_interest', times: 1 };
    for (const trouble of [{ cut: true }, { body: 'Vi er snart tilbage' }]) {
      await backend.disturb({ ...answer, ...trouble });
      expect(await firstValueFrom(pointsOfInterestService.addPointOfInterest(...work))).toBe(true);
      expect(places()).toEqual(held);
    }
    await backend.disturb({ ...answer, body: 'Vi er snart tilbage' });
    expect(await firstValueFrom(pointsOfInterestService.addPointOfInterest('Skole|', work[1]))).toBe(false);
  });

  it('gives no place to others that is answered after its user has gone', async () => {
    const place = { userPointOfInterestID: 'late', name: work[0], location: work[1] };
    const body = { userPointOfInterest: place, userPointsOfInterest: [place] };
    await backend.disturb({ path: '/user/points_of_interest', delayMs: 50, body });
    pointsOfInterestService.getPois().subscribe();
    const adding = firstValueFrom(pointsOfInterestService.addPointOfInterest(...work));
    await firstValueFrom(usersService.signOut());
    await settled();
    expect([await adding, places()]).toEqual([false, []]);
  });

  it('gives no place to others whose deletion fails after its user has gone', async () => {
    await firstValueFrom(pointsOfInterestService.addPointOfInterest(...work));
    const id = places()[0]?.userPointOfInterestID ?? '';
    await backend.disturb({ method: 'DELETE', path: '/user/points_of_interest/*', status: 500, delayMs: 50 });
    const deletion = firstValueFrom(pointsOfInterestService.deletePointOfInterest(id));
    await firstValueFrom(usersService.signOut());
    expect([await deletion, places()]).toEqual([false, []]);
  });

  it('keeps a deleted place off the list, which may come once more with it meanwhile', async () => {
    await firstValueFrom(pointsOfInterestService.addPointOfInterest(...work));
    const held = places();
    const id = held[0]?.userPointOfInterestID ?? '';
    const deletion = firstValueFrom(pointsOfInterestService.deletePointOfInterest(id));
    pointsOfInterestStore.update(upsertEntities(held));
    await deletion;
    expect(places()).toEqual([]);
  });

  it('tells when the backend still has a deleted place, and not when it has none', async () => {
    await firstValueFrom(pointsOfInterestService.addPointOfInterest(...work));
    const id = places()[0]?.userPointOfInterestID ?? '';
    await backend.disturb({ method: 'DELETE', path: '/user/points_of_interest/*', status: 500, times: 1 });
    expect(await firstValueFrom(pointsOfInterestService.deletePointOfInterest(id))).toBe(false);
    expect(places()).toHaveLength(1);
    expect(await firstValueFrom(pointsOfInterestService.deletePointOfInterest(id))).toBe(true);
    expect(await firstValueFrom(pointsOfInterestService.getPois())).toEqual([]);

    await backend.disturb({ method: 'DELETE', path: '/user/points_of_interest/*', status: 404, times: 1 });
    expect(await firstValueFrom(pointsOfInterestService.deletePointOfInterest(id))).toBe(true);
  });
});

it('confirms every removal of a push token, also of an unknown one, and none that failed', async () => {
  const confirmed: unknown[] = [];
  const listening = userTokensQuery.deleted$
    .pipe(filter(Boolean))
    .subscribe((deleted) => confirmed.push(deleted));
  for (const status of [undefined, 500, 404]) {
    userTokensService.store('device');
    await settled();
    if (status) await backend.disturb({ method: 'DELETE', path: '/user/token', status, times: 1 });
    userTokensService.delete('device');
    await settled();
  }
  listening.unsubscribe();
  expect(confirmed).toEqual([true, true]);
});

it('reads news, and says nothing when it could not mark them as seen', async () => {
  expect(await firstValueFrom(userNotificationsService.fetchUserNotifications())).toEqual([]);
  const view = () => lastValueFrom(userNotificationsService.viewFavoriteNotification('7').pipe(toArray()));
  expect(await view()).toEqual([undefined]);
  await backend.disturb({ path: '/user/notifications/7/viewed', status: 500 });
  expect(await view()).toEqual([]);
});

it('deletes an account', async () => {
  await firstValueFrom(usersService.deleteUser());
  expect(userStore.value.status).toBe(UserStatus.Pending);
  await firstValueFrom(usersService.signOut());
  await expect(firstValueFrom(usersService.signIn(account.email, account.password))).rejects.toThrow();
});

async function signIn() {
  await firstValueFrom(usersService.signIn(account.email, account.password));
  await firstValueFrom(
    userQuery.status$.pipe(
      filter((status) => status === UserStatus.LoggedIn),
      take(1),
    ),
  );
}

async function findHome(): Promise<SavedAddress> {
  const { cases } = await firstValueFrom(searchService.searchListCases({ perPage: 1 }));
  const [listing] = cases;
  if (!listing?.address) throw new Error('The sample homes lack one for sale');
  return { ...listing.address, case: listing };
}
