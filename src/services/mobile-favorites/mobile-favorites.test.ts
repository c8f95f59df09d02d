// Before the services, which listen to the identity service from the moment they are made.
import '../../../sample-backend/accounts-for-tests';

import { setTimeout as delay } from 'node:timers/promises';
import { filter, firstValueFrom, Subject } from 'rxjs';
import type { Case } from '@/api-client/records/case';
import { searchService } from '@/data-access/search/search-service';
import { favoritesService } from '@/data-access/user/favorites-service';
import { UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { userStore } from '@/data-access/user/user-store';
import { usersService } from '@/data-access/user/users-service';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { toastsStore } from '@/foundation/mobile-toasts/toasts-store';
import { installForeground } from '@/platform/foreground/foreground';
import { storage } from '@/platform/storage/storage';
import { authService } from '@/services/mobile-auth/auth-service';
import { reset } from '@/state/entity-store';
import { openAccountsOf } from '../../../sample-backend/accounts-for-tests';
import { settled } from '../../../sample-backend/settled-for-tests';
import { startForTests } from '../../../sample-backend/start-for-tests';
import { favoritesPage } from './favorites-page';
import { mobileFavoritesQuery } from './mobile-favorites-query';
import { mobileFavoritesService } from './mobile-favorites-service';
import { FAVORITES_PER_PAGE } from './mobile-favorites-store';

type Account = { email: string; password: string };

let backend: Awaited<ReturnType<typeof startForTests>>;
let createAccount: ReturnType<typeof openAccountsOf>;
let account: Account;
let homes: Case[];
const navigate = jest.spyOn(appService, 'navigate');
const returnToApp = new Subject<void>();
installForeground({
  onReturn: (listener) => {
    const listening = returnToApp.subscribe(listener);
    return () => listening.unsubscribe();
  },
});

beforeAll(async () => {
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  backend = await startForTests();
  createAccount = openAccountsOf(backend);
  const { cases } = await firstValueFrom(searchService.searchListCases({ perPage: FAVORITES_PER_PAGE + 2 }));
  homes = cases.filter(({ address }) => address);
});
afterAll(() => backend.close());

beforeEach(async () => {
  account = await createAccount();
  await signIn(account);
  await settled();
  toastsStore.update(reset());
  navigate.mockClear();
  await backend.reset();
});
afterEach(async () => {
  await backend.reset();
  await firstValueFrom(usersService.signOut());
});

it('saves every heart that is tapped, however fast and whichever answer comes first', async () => {
  const [slow, ...others] = homes.slice(0, 4);
  await backend.disturb({ path: `/user/addresses/${slow?.address?.addressID}/favorite`, delayMs: 60 });
  for (const home of [slow, ...others]) mobileFavoritesService.toggleCase(home);
  // Without consent a dialog opens, which says that the home is saved.
  expect(shown().ui.showSaveModal).toBe(false);
  await settled();
  expect(shown().ui.showSaveModal).toBe(true);

  expect(savedCaseIDs()).toEqual(
    homes
      .slice(0, 4)
      .map(({ caseID }) => caseID)
      .sort(),
  );
  expect(toasts()).toEqual(Array(4).fill('Boligen er gemt'));
  expect(shown().isLoading).toBe(false);
});

it('takes an impatient second tap for the first one', async () => {
  mobileFavoritesService.toggleCase(homes[0]);
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  expect(await asked('PUT', '/favorite')).toHaveLength(1);
  expect(savedCaseIDs()).toEqual([homes[0]?.caseID]);
});

it('fills and empties a heart before the backend has answered, and takes it back when that fails', async () => {
  const [home] = homes;
  const path = `/user/addresses/${home?.address?.addressID}/favorite`;
  const hearts: boolean[] = [];
  const subscription = mobileFavoritesQuery.addressIDs$.subscribe((ids) => {
    const isFull = ids.includes(home?.address?.addressID ?? '');
    if (isFull !== hearts.at(-1)) hearts.push(isFull);
  });
  await backend.disturb({ path, status: 500, delayMs: 20, times: 1 });
  mobileFavoritesService.toggleCase(home);
  expect(hearts).toEqual([false, true]);
  // Whoever looks for it among the saved homes by now isn't told that there are none.
  expect(await firstValueFrom(mobileFavoritesQuery.isLoading$)).toBe(true);
  await settled();
  expect(hearts).toEqual([false, true, false]);

  mobileFavoritesService.toggleCase(home);
  await settled();
  mobileFavoritesService.toggleCase(home);
  mobileFavoritesService.confirmDelete();
  expect(hearts).toEqual([false, true, false, true, false]);
  await settled();
  expect(hearts).toHaveLength(5);
  subscription.unsubscribe();
});

it('takes a removed home off the page at once, and puts it back when the backend keeps it', async () => {
  const [home, other] = homes;
  mobileFavoritesService.toggleCase(other);
  mobileFavoritesService.toggleCase(home);
  await settled();
  const both = savedCaseIDs();
  const path = `/user/addresses/${home?.address?.addressID}/favorite`;
  await backend.disturb({ method: 'DELETE', path, status: 500, times: 1 });
  for (const expected of [both, [other?.caseID]]) {
    mobileFavoritesService.toggleCase(home);
    mobileFavoritesService.confirmDelete();
    expect(savedCaseIDs()).toEqual([other?.caseID]);
    await settled();
    expect(savedCaseIDs()).toEqual(expected);
  }
});

it('puts homes back in their places that were removed in a row and are kept by the backend', async () => {
  for (const home of homes.slice(0, 4)) mobileFavoritesService.toggleCase(home);
  await settled();
  const before = await firstValueFrom(mobileFavoritesQuery.favorites$);
  await backend.disturb({ method: 'DELETE', path: '/user/addresses/*', status: 500, delayMs: 30 });
  for (const home of homes.slice(1, 3)) {
    mobileFavoritesService.toggleCase(home);
    mobileFavoritesService.confirmDelete();
  }
  expect(savedCaseIDs()).toHaveLength(2);
  await settled();
  expect(await firstValueFrom(mobileFavoritesQuery.favorites$)).toEqual(before);
});

it('says that a home was not saved, and leaves no dialog that says it was', async () => {
  const [failing, other] = homes;
  await backend.disturb({ path: `/user/addresses/${failing?.address?.addressID}/favorite`, status: 500 });
  mobileFavoritesService.toggleCase(failing);
  await settled();
  expect(toasts()).toEqual(['Boligen kunne ikke gemmes']);
  expect(shown().ui.showSaveModal).toBe(false);
  expect(savedCaseIDs()).toEqual([]);

  // The dialog speaks of the home that was saved beside it.
  mobileFavoritesService.toggleCase(other);
  mobileFavoritesService.toggleCase(failing);
  await settled();
  expect(shown().ui.showSaveModal).toBe(true);
  expect(savedCaseIDs()).toEqual([other?.caseID]);
});

it('says that a home was not saved until people try that one again, whatever they save beside it', async () => {
  const [failing, other] = homes;
  const path = `/user/addresses/${failing?.address?.addressID}/favorite`;
  await backend.disturb({ path, status: 500, times: 1 });
  mobileFavoritesService.toggleCase(failing);
  await settled();
  mobileFavoritesService.toggleCase(other);
  await settled();
  expect(toasts()).toEqual(['Boligen er gemt', 'Boligen kunne ikke gemmes']);
  mobileFavoritesService.toggleCase(failing);
  expect(toasts()).toEqual(['Boligen er gemt']);
});

it('keeps what people tapped while the list of all saved homes was on its way', async () => {
  const [before, now] = homes.map(({ address }) => address?.addressID ?? '');
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  await firstValueFrom(usersService.signOut());
  const body = { addressIDs: [before], previewIDs: [] };
  await backend.disturb({ path: '/user/favorites/ids', delayMs: 400, body });
  await signIn(account);
  await firstValueFrom(mobileFavoritesQuery.addressIDs$.pipe(filter((ids) => ids.length > 0)));
  mobileFavoritesService.toggleCase(homes[0]);
  mobileFavoritesService.confirmDelete();
  mobileFavoritesService.toggleCase(homes[1]);
  await settled();
  expect(await firstValueFrom(mobileFavoritesQuery.addressIDs$)).toEqual([now]);
});

it('removes a home only when that is confirmed, and never saves it anew', async () => {
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  toastsStore.update(reset());

  mobileFavoritesService.toggleCase(homes[0]);
  mobileFavoritesService.cancelDelete();
  await settled();
  expect(savedCaseIDs()).toHaveLength(1);

  mobileFavoritesService.toggleCase(homes[0]);
  mobileFavoritesService.confirmDelete();
  await settled();
  expect(savedCaseIDs()).toEqual([]);
  expect(shown()).toMatchObject({ toggled: null, ui: { confirmDeleteModal: false } });
  expect(toasts()).toEqual(['Boligen er ikke længere gemt']);
  expect(await asked('POST', '/interactions')).toHaveLength(3);
});

it('saves a home again whose removal is still under way, without a question', async () => {
  const [home] = homes;
  const path = `/user/addresses/${home?.address?.addressID}/favorite`;
  mobileFavoritesService.toggleCase(home);
  await settled();
  await backend.disturb({ method: 'DELETE', path, delayMs: 60 });
  mobileFavoritesService.toggleCase(home);
  mobileFavoritesService.confirmDelete();
  mobileFavoritesService.toggleCase(home);
  expect(shown().ui.confirmDeleteModal).toBe(false);
  expect(await firstValueFrom(mobileFavoritesQuery.addressIDs$)).toEqual([home?.address?.addressID]);
  await settled();
  expect(savedCaseIDs()).toEqual([home?.caseID]);
  await firstValueFrom(favoritesService.fetchAllIDs());
  expect(await firstValueFrom(mobileFavoritesQuery.addressIDs$)).toEqual([home?.address?.addressID]);
});

it('does not save a home anew that has gone while it was asked whether to remove it', async () => {
  const id = homes[0]?.address?.addressID ?? '';
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  mobileFavoritesService.toggleCase(homes[0]);
  await firstValueFrom(favoritesService.fulfil({ kind: 'address', id, isWanted: false }));
  mobileFavoritesService.confirmDelete();
  await settled();
  expect(await asked('PUT', '/favorite')).toHaveLength(1);
});

it('saves a home that comes soon, and reports it', async () => {
  const { previews } = await firstValueFrom(searchService.searchListPreviews({ perPage: 1 }));
  const [preview] = previews;
  if (!preview) throw new Error('The sample homes lack one that comes soon');
  mobileFavoritesService.toggleCasePreview(preview);
  await settled();
  expect(await firstValueFrom(mobileFavoritesQuery.previewFavorites$)).toMatchObject([
    { previewID: preview.previewID },
  ]);
  expect(await asked('POST', `/previews/${preview.previewID}/interaction`)).toHaveLength(1);
  mobileFavoritesService.toggleCasePreview(preview);
  expect(shown().ui.confirmDeleteModal).toBe(true);
});

it('sends whoever is not signed in to do so', async () => {
  await firstValueFrom(usersService.signOut());
  mobileFavoritesService.toggleCase(homes[0], true);
  await settled();
  expect(navigate).toHaveBeenLastCalledWith('Login');
  expect(await asked('PUT', '/favorite')).toEqual([]);
  expect(toasts()).toEqual([]);
});

it.each([
  ['has run out', letSessionRunOut],
  ['was ended on another device', endSessionElsewhere],
])('leads whose session %s to the login, and saves the home once they are back', async (_, endSession) => {
  const restoreSession = await endSession();
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  expect(userStore.value.status).toBe(UserStatus.Anonymous);
  expect(navigate).toHaveBeenLastCalledWith('Login');

  await restoreSession();
  await signIn(account);
  await settled();
  expect(savedCaseIDs()).toEqual([homes[0]?.caseID]);
  expect(toasts()).toEqual([]);
  expect(shown().ui.showSaveModal).toBe(false);
});

it('shows at once what was under way when the app ended, and does it without a word', async () => {
  const [removed = '', saved = ''] = homes.map(({ address }) => address?.addressID);
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  toastsStore.update(reset());
  await leaveUndone({ [removed]: false, [saved]: true });
  await backend.disturb({ path: '/user/favorites/ids', delayMs: 300 });
  await backend.disturb({ path: '/user/addresses/*', delayMs: 600 });
  const hearts = new Set<string>();
  const subscription = mobileFavoritesQuery.addressIDs$.subscribe((ids) => {
    for (const id of ids) hearts.add(id);
  });
  await signIn(account);
  await firstValueFrom(mobileFavoritesQuery.addressIDs$.pipe(filter((ids) => ids.includes(saved))));
  expect(shown().underWay.size).toBe(2);
  await settled();
  subscription.unsubscribe();
  expect([...hearts]).toEqual([saved]);
  expect(savedCaseIDs()).toEqual([homes[1]?.caseID]);
  expect(toasts()).toEqual([]);
});

it('tells what the backend refuses of it, and does not ask again', async () => {
  await leaveUndone({ gone: true });
  for (const expected of [['Boligen kunne ikke gemmes'], []]) {
    await signIn(account);
    await settled();
    expect(toasts()).toEqual(expected);
    await firstValueFrom(usersService.signOut());
  }
});

it.each([
  ['signs out', () => usersService.signOut()],
  ['deletes the account', () => usersService.deleteUser()],
])('does not ask somebody to sign in who %s while a heart is on its way', async (_, leave) => {
  await backend.disturb({ path: '/user/addresses/*/favorite', delayMs: 300 });
  mobileFavoritesService.toggleCase(homes[0]);
  await delay(30);
  await firstValueFrom<unknown>(leave());
  expect(navigate).not.toHaveBeenCalled();
});

it('shows the next user of the phone nothing of the last one', async () => {
  const next = await createAccount();
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  await backend.disturb({ path: '/user/addresses/*/favorite', delayMs: 300, status: 200 });
  mobileFavoritesService.toggleCase(homes[1]);
  mobileFavoritesService.toggleCase(homes[0]);
  await delay(30);
  await firstValueFrom(usersService.signOut());
  expect(shown()).toMatchObject({ toggled: null, ui: { showSaveModal: false, confirmDeleteModal: false } });
  expect(savedCaseIDs()).toEqual([]);

  await signIn(next);
  await settled();
  expect(await firstValueFrom(mobileFavoritesQuery.addressIDs$)).toEqual([]);
  expect(savedCaseIDs()).toEqual([]);

  await firstValueFrom(usersService.signOut());
  await signIn(account);
  await settled();
  expect(savedCaseIDs()).toEqual([homes[0]?.caseID]);
});

it('goes back to the first page for a home that is saved meanwhile', async () => {
  const [home, ...others] = homes;
  for (const { address } of others) {
    if (address) await firstValueFrom(favoritesService.toggleFavorite(address));
  }
  mobileFavoritesService.nextPage();
  await settled();
  mobileFavoritesService.toggleCase(home);
  await settled();
  expect(savedCaseIDs()).toContain(home?.caseID);
});

it('goes back to the last page there is when the only home of a page was removed', async () => {
  for (const { address } of homes.slice(1)) {
    if (address) await firstValueFrom(favoritesService.toggleFavorite(address));
  }
  mobileFavoritesService.nextPage();
  await settled();
  const [last, ...others] = await firstValueFrom(mobileFavoritesQuery.onMarketFavorites$);
  expect(others).toEqual([]);

  mobileFavoritesService.toggleCase(last);
  mobileFavoritesService.confirmDelete();
  await settled();
  expect(shown()).toMatchObject({ isLoading: false, filters: { page: 1 } });
  expect(savedCaseIDs()).toHaveLength(FAVORITES_PER_PAGE);
});

it('does not count a home among those of other pages while it is removed', async () => {
  for (const { address } of homes.slice(1)) {
    if (address) await firstValueFrom(favoritesService.toggleFavorite(address));
  }
  favoritesPage.reload();
  await settled();
  const counts: number[] = [];
  const subscription = mobileFavoritesQuery.countElsewhere$.subscribe((count) => counts.push(count));
  mobileFavoritesService.toggleCase(homes[1]);
  mobileFavoritesService.confirmDelete();
  await settled();
  subscription.unsubscribe();
  expect(counts).toEqual([1, 0]);
});

it.each([
  ['a failure', { status: 500 }],
  ['an answer without content', { body: {} }],
])('looks again for homes after %s, once the user comes back to them', async (_, answer) => {
  await backend.disturb({ path: '/user/favorites/v2', times: 1, ...answer });
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  expect(savedCaseIDs()).toEqual([]);
  appService.setCurrentScreen('Search');
  appService.setCurrentScreen('favorites');
  await settled();
  expect(savedCaseIDs()).toEqual([homes[0]?.caseID]);

  await backend.reset();
  appService.setCurrentScreen('Search');
  appService.setCurrentScreen('favorites');
  await settled();
  expect(await asked('GET', '/user/favorites/v2')).toEqual([]);
});

it('shows what another device has saved once the user comes back to the saved homes', async () => {
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  const { tokens } = await firstValueFrom(usersService.getSession());
  const path = `/user/addresses/${homes[1]?.address?.addressID}/favorite`;
  const headers = { Authorization: `Bearer ${tokens?.accessToken}` };
  for (const [method, count] of [
    ['PUT', 2],
    ['DELETE', 1],
  ] as const) {
    await fetch(backend.origin + path, { method, headers });
    appService.setCurrentScreen('Search');
    appService.setCurrentScreen('favorites');
    await settled();
    expect(savedCaseIDs()).toHaveLength(count);
    expect(await firstValueFrom(mobileFavoritesQuery.addressIDs$)).toHaveLength(count);
  }
});

it.each([
  [
    'the saved homes',
    () => {
      appService.setCurrentScreen('Search');
      appService.setCurrentScreen('favorites');
    },
  ],
  ['the app', () => returnToApp.next()],
])('tells the new price of a saved home to whoever comes back to %s after a while', async (_, comeBack) => {
  const [home] = homes;
  appService.setCurrentScreen('favorites');
  mobileFavoritesService.toggleCase(home);
  await settled();
  const address = { ...home?.address, cases: [{ ...home, priceCash: 1 }] };
  // Until the new price can be had, people read on in what is there.
  await backend.disturb({ path: '/user/favorites/v2', times: 1, status: 500 });
  await backend.disturb({ path: '/user/favorites/v2', body: { favorites: [{ address }], totalHits: 1 } });
  const price = async () => (await firstValueFrom(mobileFavoritesQuery.onMarketFavorites$))[0]?.priceCash;
  comeBack();
  await settled();
  expect(await price()).toBe(home?.priceCash);

  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  comeBack();
  await settled();
  expect(await price()).toBe(home?.priceCash);
  comeBack();
  await settled();
  clock.mockRestore();
  expect(await price()).toBe(1);
});

it('calls a home saved, and one removed, of which only the answer got lost', async () => {
  const { fetch: send } = globalThis;
  const connection = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    const answer = await send(url, options);
    if (String(url).endsWith('/favorite')) throw new TypeError('fetch failed');
    return answer;
  });
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  expect(savedCaseIDs()).toEqual([homes[0]?.caseID]);
  mobileFavoritesService.toggleCase(homes[0]);
  mobileFavoritesService.confirmDelete();
  await settled();
  connection.mockRestore();
  expect(savedCaseIDs()).toEqual([]);
  expect(toasts()).toEqual(['Boligen er ikke længere gemt', 'Boligen er gemt']);
});

it('fills the hearts of the page at once, and the others on the next screen when it could not at sign-in', async () => {
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  await firstValueFrom(usersService.signOut());
  await backend.disturb({ path: '/user/favorites/ids', status: 500 });
  await backend.disturb({ path: '/user/favorites/v2', status: 500, times: 1 });
  await signIn(account);
  await settled();
  expect(await firstValueFrom(mobileFavoritesQuery.addressIDs$)).toEqual([]);

  const { addressID } = homes[0]?.address ?? {};
  favoritesPage.reload();
  await settled();
  expect(await firstValueFrom(mobileFavoritesQuery.addressIDs$)).toEqual([addressID]);

  await backend.reset();
  for (const screen of ['SearchResults', 'address']) {
    appService.setCurrentScreen(screen);
    await settled();
    expect(await firstValueFrom(mobileFavoritesQuery.addressIDs$)).toEqual([addressID]);
  }
  expect(await asked('GET', '/user/favorites/ids')).toHaveLength(1);
});

describe('consent to news about saved homes', () => {
  it('is not given again by the other consent that is withdrawn at the same time', async () => {
    await firstValueFrom(usersService.updateUser({ consent: { favorites: true, searches: true } }));
    await backend.disturb({ method: 'PUT', path: '/user/profile', delayMs: 60, times: 1 });
    authService.updateUserConsent({ searches: false });
    mobileFavoritesService.updateUserConsent(false);
    await settled();
    expect(await firstValueFrom(usersService.getUser())).toMatchObject({
      consent: { favorites: false, searches: false },
    });
  });

  it('tells of the one that was refused, also when the other one is changed right after it', async () => {
    await backend.disturb({ method: 'PUT', path: '/user/profile', status: 500, times: 1 });
    authService.updateUserConsent({ searches: true });
    mobileFavoritesService.updateUserConsent(true);
    await settled();
    expect(toasts()).toEqual(['Fejl']);
    expect(userStore.value.consent).toEqual({ searches: false, favorites: true });
  });

  it('tells of a change that was refused, and takes the next one', async () => {
    await backend.disturb({ method: 'PUT', path: '/user/profile', status: 500, times: 1 });
    mobileFavoritesService.updateUserConsent(true);
    await settled();
    expect(toasts()).toEqual(['Fejl']);
    expect(userStore.value.consent).toMatchObject({ favorites: false });
    mobileFavoritesService.updateUserConsent(true);
    await settled();
    expect(userStore.value.consent).toMatchObject({ favorites: true });

    mobileFavoritesService.toggleCase(homes[0]);
    expect(shown().ui.showSaveModal).toBe(false);
  });
});

it('lets pins be selected until the homes change', async () => {
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  const { caseID = '', coordinates } = homes[0] ?? {};
  mobileFavoritesService.updateSelectedMapPinIds([caseID]);
  await settled();
  expect(await firstValueFrom(mobileFavoritesQuery.selectedOnMarketMapPins$)).toMatchObject([{ caseID }]);
  expect(shown().map.bbox?.[0]).toBeCloseTo((coordinates?.lon ?? 0) - 0.01);

  mobileFavoritesService.toggleCase(homes[1]);
  await settled();
  expect(shown().map.selectedPinIds).toEqual([]);
});

it('shows the map only while there are homes for it', async () => {
  const isMapShown = () => firstValueFrom(mobileFavoritesQuery.ui.showMap$);
  mobileFavoritesService.toggleCase(homes[0]);
  await settled();
  mobileFavoritesService.toggleMapView();
  expect(await isMapShown()).toBe(true);

  mobileFavoritesService.toggleCase(homes[0]);
  mobileFavoritesService.confirmDelete();
  await settled();
  expect(await isMapShown()).toBe(false);

  mobileFavoritesService.toggleCase(homes[1]);
  await settled();
  expect(await isMapShown()).toBe(true);
});

function shown() {
  return mobileFavoritesQuery.getValue();
}

function savedCaseIDs() {
  const ids: string[] = [];
  mobileFavoritesQuery.onMarketFavorites$
    .subscribe((cases) => ids.push(...cases.map(({ caseID }) => caseID)))
    .unsubscribe();
  return ids.sort();
}

function toasts() {
  return [...toastsStore.value.entities.values()].map(({ title }) => title);
}

/** As a start of the app does that ends before the backend has answered. Signs out. */
async function leaveUndone(isWanted: Record<string, boolean>) {
  const wishes = Object.entries(isWanted).map(([id, value]) => ({ kind: 'address', id, isWanted: value }));
  await storage.setItem(`openWishes@${userStore.value.user?.username}`, JSON.stringify(wishes));
  await firstValueFrom(usersService.signOut());
}

async function letSessionRunOut() {
  const inTwoMonths = Date.now() + 60 * 24 * 60 * 60 * 1000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(inTwoMonths);
  return () => clock.mockRestore();
}

async function endSessionElsewhere() {
  const body = { __type: 'NotAuthorizedException', message: 'Access Token has been revoked' };
  await backend.disturb({ path: '/user/*', status: 401 });
  await backend.disturb({ path: '/identity/GetUser', status: 400, body });
  return () => backend.reset();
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
