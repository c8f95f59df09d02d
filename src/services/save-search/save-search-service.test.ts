import { NEVER, of, Subject, throwError } from 'rxjs';
import { createUser } from '@/data-access/user/create-user';
import { UserStatus } from '@/data-access/user/user';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { sampleCase } from '@/domain/samples/sample-case';
import type { UserSearch } from '@/domain/search/user-search';
import { setProp, setProps } from '@/state/entity-store';
import { startSearch } from '../start-search-for-tests';

const odense: UserSearch = {
  searchID: 'on the device',
  query: { scope: 'ON_MARKET', municipalities: ['Odense'] },
  metadata: { name: 'Odense' },
};

beforeAll(() => {
  jest.useFakeTimers();
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
});

/** Signed in, and willing to hear about saved searches. */
async function start() {
  const app = startSearch({
    more: () => ({
      ...(require('./save-search-store') as typeof import('./save-search-store')),
      ...(require('./save-search-service') as typeof import('./save-search-service')),
      ...(require('./handle-save-search') as typeof import('./handle-save-search')),
      ...(require('@/data-access/search/search-service') as typeof import('@/data-access/search/search-service')),
      ...(require('@/foundation/mobile-app-state/app-service') as typeof import('@/foundation/mobile-app-state/app-service')),
      ...(require('@/platform/http/http-error') as typeof import('@/platform/http/http-error')),
    }),
  });
  const { usersService, userStore, userSearchesStore, saveSearchStore } = app;
  const answer$ = new Subject<UserSearch>();
  jest.spyOn(usersService, 'fetchSavedSearches').mockReturnValue(NEVER).mockReturnValueOnce(of([]));
  const storeSearch = jest.spyOn(usersService, 'storeSearch').mockReturnValue(answer$);
  const saveSearch = jest.spyOn(usersService, 'saveSearch').mockImplementation((sent) => of(sent));
  usersService.setStatus(UserStatus.LoggedIn);
  userStore.update(setProp('consent', { searches: true, favorites: false }));
  await jest.advanceTimersByTimeAsync(0);
  userSearchesStore.update(setProp('unsavedSearches', [odense]));
  const answer = () => {
    answer$.next({ ...odense, searchID: 'at the backend' });
    answer$.complete();
  };
  return { ...app, answer, storeSearch, saveSearch, sheet: () => saveSearchStore.value };
}

it('saves a search once, with the alerts that the user agreed to, and changes it only when it is there', async () => {
  const { saveSearchService, storeSearch, saveSearch, answer } = await start();
  saveSearchService.save(odense);
  saveSearchService.openModal();
  saveSearchService.updatePushNotification(false);
  saveSearchService.updateSearchName('Drømmen');
  expect(storeSearch).toHaveBeenCalledTimes(1);
  expect(storeSearch.mock.calls[0]?.[0].metadata.subscribe).toEqual({ email: true, pushNotification: true });
  expect(saveSearch).not.toHaveBeenCalled();

  answer();
  const subscribe = { email: true, pushNotification: false };
  expect(saveSearch.mock.calls.map(([{ searchID, metadata }]) => ({ searchID, metadata }))).toEqual([
    { searchID: 'at the backend', metadata: { name: 'Odense', subscribe } },
    { searchID: 'at the backend', metadata: { name: 'Drømmen', subscribe } },
  ]);
});

it('opens for a saved search as another device has left it', async () => {
  const { usersService, saveSearchService, saveSearch, sheet } = await start();
  const renamed = {
    ...odense,
    metadata: { name: 'Drømmen', subscribe: { email: true, pushNotification: true } },
  };
  jest.mocked(usersService.fetchSavedSearches).mockReturnValueOnce(of([renamed]));
  saveSearchService.update({ ...odense, isSaved: true });
  saveSearchService.openModal();
  expect(sheet().search?.metadata.name).toBe('Drømmen');
  saveSearchService.updatePushNotification(false);
  expect(saveSearch.mock.lastCall?.[0].metadata.name).toBe('Drømmen');
});

it('comes back with the name that was typed when a login had interrupted it, but only to the same user', async () => {
  const { usersService, saveSearchService, appService, sheet } = await start();
  const saved = { ...odense, isSaved: true };
  const signIn = async (username: string) => {
    jest.mocked(usersService.fetchSavedSearches).mockReturnValueOnce(of([saved]));
    usersService.setUser(createUser({ username, userId: username }, {}));
    usersService.setStatus(UserStatus.LoggedIn);
    await jest.advanceTimersByTimeAsync(0);
    appService.setCurrentScreen('favorites');
  };
  const signOut = () => {
    usersService.setStatus(UserStatus.Anonymous);
    usersService.setUser(undefined);
    appService.setCurrentScreen('Login/index');
  };
  signOut();
  await signIn('ida');
  saveSearchService.update(saved);
  saveSearchService.openModal();
  saveSearchService.typeName('Drømmen');
  signOut();
  expect(sheet()).toMatchObject({ search: undefined, ui: { isModalOpen: false } });

  await signIn('bo');
  expect(sheet().ui.isModalOpen).toBe(false);
  signOut();
  await signIn('ida');
  expect(sheet()).toMatchObject({ typedName: 'Drømmen', ui: { isModalOpen: true } });
});

it('does not come back to those who have opened it for another search since', async () => {
  const { userSearchesStore, saveSearchService, appService, sheet } = await start();
  const first = { ...odense, searchID: 'first', isSaved: true };
  const second = { ...odense, searchID: 'second', isSaved: true };
  userSearchesStore.update(setProp('savedSearches', [first, second]));
  const open = (screen: string, search: UserSearch) => {
    appService.setCurrentScreen(screen);
    saveSearchService.update(search);
    saveSearchService.openModal();
  };
  open('SearchResults', first);
  saveSearchService.typeName('Drømmen');
  saveSearchService.interrupt();
  open('favorites', second);
  saveSearchService.closeModal();
  appService.setCurrentScreen('SearchResults');
  expect(sheet().ui.isModalOpen).toBe(false);
});

it('closes with a word when another device turns out to have deleted the search', async () => {
  const { usersService, saveSearchService, toastsStore, sheet } = await start();
  const answer$ = new Subject<UserSearch[]>();
  jest.mocked(usersService.fetchSavedSearches).mockReturnValueOnce(answer$);
  saveSearchService.update({ ...odense, searchID: 'at the backend', isSaved: true });
  saveSearchService.openModal();
  expect(sheet().ui.isModalOpen).toBe(true);
  answer$.next([]);
  expect(sheet()).toMatchObject({ search: undefined, ui: { isModalOpen: false } });
  const said = () =>
    [...toastsStore.value.entities.values()].map(({ title, subjects }) => [title, subjects?.[0]?.name]);
  expect(said()).toEqual([['Søgningen er ikke længere gemt', 'Odense']]);
  saveSearchService.save(odense);
  expect(said()).toEqual([]);
});

it('names a search once that another device has deleted while it is changed in the sheet', async () => {
  const { usersService, userSearchesStore, saveSearchService, saveSearch, toastsStore, HttpError } =
    await start();
  const saved = { ...odense, searchID: 'at the backend', isSaved: true };
  userSearchesStore.update(setProp('savedSearches', [saved]));
  saveSearchService.update(saved);
  saveSearchService.openModal();
  const request = { method: 'PUT', url: '/', sentAt: 0 };
  const gone = new HttpError('Not Found', 'ERR_BAD_STATUS', request, { status: 404, data: undefined });
  saveSearch.mockReturnValue(throwError(() => gone));
  jest.mocked(usersService.fetchSavedSearches).mockReturnValue(of([]));
  saveSearchService.updatePushNotification(true);
  const [toast, ...others] = toastsStore.value.entities.values();
  expect(toast?.subjects?.map(({ name }) => name)).toEqual(['Odense']);
  expect(others).toEqual([]);
});

it('leads to the login when the session has ended before the sheet opens for a saved search', async () => {
  const { usersService, appService, saveSearchService } = await start();
  const navigate = jest.spyOn(appService, 'navigate');
  jest.spyOn(usersService, 'getSession').mockReturnValue(of({}));
  saveSearchService.update({ ...odense, isSaved: true });
  expect(navigate).toHaveBeenCalledWith('Login');
});

it('sends nothing when the sheet opens for a saved search', async () => {
  const { saveSearchService, storeSearch, saveSearch, sheet } = await start();
  saveSearchService.update({ ...odense, isSaved: true });
  saveSearchService.openModal();
  expect(sheet()).toMatchObject({ isNew: false, isSaved: true, ui: { isModalOpen: true } });
  expect([...storeSearch.mock.calls, ...saveSearch.mock.calls]).toEqual([]);
});

it('calls a search after what it looks for when its name is taken away', async () => {
  const { saveSearchService, saveSearch } = await start();
  saveSearchService.update({ ...odense, isSaved: true });
  saveSearchService.updateSearchName(' ');
  expect(saveSearch.mock.lastCall?.[0].metadata.name).toBe('Odense, alle boligtyper');
});

it.each([
  ['tells the town of a search around people, who will soon be elsewhere', true, 'Din lokation i Blåbæk'],
  ['tells no town while the homes of the search before are still there', false, 'Din lokation'],
])('%s', async (_, isAnswered, place) => {
  const { mobileSearchService, mobileSearchStore, userSearchesStore, storeSearch, ...app } = await start();
  const { filters: before } = mobileSearchStore.value;
  const centerPoint = { latitude: 56.2, longitude: 10.18 };
  mobileSearchService.updateFilters({ radius: { radius: 1000, centerPoint } });
  const filters = isAnswered ? mobileSearchStore.value.filters : before;
  mobileSearchStore.update(
    setProps({ listResults: { on_market: [sampleCase] }, answered: { list: { filters } } }),
  );
  jest.spyOn(app.usersService, 'fetchSavedSearches').mockReturnValue(of([]));
  storeSearch.mockReturnValue(throwError(() => new Error('down')));
  const [saveFromResults, saveFromList] = [
    app.handleSaveSearch,
    () => app.saveUserSearch(userSearchesStore.value.unsavedSearches[0] as UserSearch),
  ];
  app.userSearchesService.store();
  for (const save of [saveFromList, saveFromResults, saveFromResults]) {
    save();
    await jest.advanceTimersByTimeAsync(0);
    app.saveSearchService.closeModal();
  }
  const names = storeSearch.mock.calls.map(([{ metadata }]) => metadata.name);
  expect(names).toEqual(Array(3).fill(`${place}, alle boligtyper`));
});

it('tells the nearest town where nobody sells a home yet, which is what people want to hear of', async () => {
  const { mobileSearchService, mobileSearchStore, searchService, storeSearch, ...app } = await start();
  const nearest = { zip: { zipCode: 9881, name: 'Bindslev' } } as AddressModel;
  const search = jest.spyOn(searchService, 'searchListAddresses');
  search.mockReturnValue(of({ addresses: [nearest], totalHits: 1 }));
  const centerPoint = { latitude: 57.585, longitude: 10.19 };
  mobileSearchService.updateFilters({ radius: { radius: 1000, centerPoint } });
  const { filters } = mobileSearchStore.value;
  mobileSearchStore.update(
    setProps({
      listResults: { on_market: [] },
      listTotalHits: { on_market: 0 },
      answered: { list: { filters } },
    }),
  );
  app.handleSaveSearch();
  expect(storeSearch.mock.lastCall?.[0].metadata.name).toBe('Din lokation i Bindslev, alle boligtyper');
});

it('takes a switch back when the backend has refused its change, unless a newer one is on its way', async () => {
  const { saveSearchService, usersService, saveSearch, answer, sheet } = await start();
  saveSearchService.save(odense);
  answer();
  const subscribe = { email: true, pushNotification: true };
  const held = { ...odense, searchID: 'at the backend', metadata: { name: 'Odense', subscribe } };
  const tellOnce = () => jest.mocked(usersService.fetchSavedSearches).mockReturnValueOnce(of([held]));
  tellOnce();
  const alerts = () => sheet().search?.metadata.subscribe;
  saveSearch.mockReturnValueOnce(throwError(() => new Error('down')));
  saveSearchService.updatePushNotification(false);
  expect(alerts()).toEqual(subscribe);

  tellOnce();
  const refusal$ = new Subject<UserSearch>();
  saveSearch.mockReturnValueOnce(refusal$);
  saveSearchService.updatePushNotification(false);
  saveSearchService.updateEmailNotification(false);
  refusal$.error(new Error('down'));
  expect(alerts()).toEqual({ email: false, pushNotification: false });
  expect(saveSearch.mock.lastCall?.[0].metadata.subscribe).toEqual(alerts());
});

it('has a new name that could not be saved still there, in the open sheet or the next one', async () => {
  const { saveSearchService, userSearchesStore, usersService, saveSearch, sheet } = await start();
  const saved = { ...odense, isSaved: true };
  jest.mocked(usersService.fetchSavedSearches).mockReturnValue(of([saved]));
  userSearchesStore.update(setProp('savedSearches', [saved]));
  const open = () => {
    saveSearchService.update(saved);
    saveSearchService.openModal();
  };
  const rename = (name: string) => {
    const refusal$ = new Subject<UserSearch>();
    saveSearch.mockReturnValueOnce(refusal$);
    open();
    saveSearchService.updateSearchName(name);
    saveSearchService.closeModal();
    return () => refusal$.error(new Error('down'));
  };
  rename('Drømmen')();
  open();
  expect(sheet()).toMatchObject({ typedName: 'Drømmen', search: { metadata: { name: 'Odense' } } });
  saveSearchService.closeModal();
  open();
  expect(sheet().typedName).toBeUndefined();

  const refuse = rename('Drømmen om et hus');
  open();
  refuse();
  expect(sheet().typedName).toBe('Drømmen om et hus');
});

it('says when a search could not be saved, and begins the next try with the name and alerts that it was given', async () => {
  const { saveSearchService, userSearchesStore, usersService, storeSearch, sheet } = await start();
  // Before it is sent again, the app looks if the backend has it after all.
  jest.spyOn(usersService, 'fetchSavedSearches').mockReturnValue(of([]));
  const refuse = () => {
    const refusal$ = new Subject<UserSearch>();
    storeSearch.mockReturnValueOnce(refusal$);
    return () => refusal$.error(new Error('down'));
  };
  const sent = () => storeSearch.mock.lastCall?.[0].metadata;
  const chosen = { email: true, pushNotification: false };
  const refuseFirst = refuse();
  saveSearchService.save(odense);
  saveSearchService.openModal();
  saveSearchService.updatePushNotification(false);
  refuseFirst();
  expect(sheet()).toMatchObject({ isNew: false, isSaved: false, ui: { isModalOpen: true } });

  const refuseSecond = refuse();
  saveSearchService.saveAgain('Drømmen');
  expect(sheet()).toMatchObject({ isNew: true, ui: { isModalOpen: true } });
  expect(sent()).toEqual({ name: 'Drømmen', subscribe: chosen });
  saveSearchService.updateSearchName('Drømmen om et hus');
  saveSearchService.closeModal();
  refuseSecond();
  expect(sheet().search).toBeUndefined();

  const [recent] = userSearchesStore.value.unsavedSearches;
  if (recent) saveSearchService.save(recent);
  expect(sent()).toEqual({ name: 'Drømmen om et hus', subscribe: chosen });
});

it('closes and leads to the login when the session turns out to have ended', async () => {
  const { saveSearchService, usersService, appService, sheet } = await start();
  const navigate = jest.spyOn(appService, 'navigate');
  saveSearchService.save(odense);
  saveSearchService.openModal();
  expect(sheet().ui.isModalOpen).toBe(true);
  usersService.setStatus(UserStatus.Anonymous);
  await jest.advanceTimersByTimeAsync(0);
  expect(sheet()).toMatchObject({ search: undefined, ui: { isModalOpen: false } });
  expect(navigate).toHaveBeenCalledWith('Login');
});

it('lets the button above the results grow for five seconds after a scroll', async () => {
  const { saveSearchService, sheet } = await start();
  const isLargeAfter = (offset: number) => {
    saveSearchService.updateLargeHeaderButtonFromScroll(offset);
    return sheet().ui.isLargeHeaderButton;
  };
  expect([0, -20, Number.NaN, 15].map(isLargeAfter)).toEqual([false, false, false, true]);
  jest.advanceTimersByTime(4000);
  expect(isLargeAfter(400)).toBe(true);
  jest.advanceTimersByTime(1000);
  expect(sheet().ui.isLargeHeaderButton).toBe(false);
  expect(isLargeAfter(500)).toBe(true);

  // Small again with the sheet that it has opened.
  jest.advanceTimersByTime(4000);
  saveSearchService.closeModal();
  expect(isLargeAfter(600)).toBe(true);
  jest.advanceTimersByTime(4000);
  expect(sheet().ui.isLargeHeaderButton).toBe(true);
});

it('asks before it deletes a saved search that is swiped away among the recent ones', async () => {
  const { deleteUserSearch, saveSearchService, userSearchesService, sheet } = await start();
  const remove = jest.spyOn(userSearchesService, 'delete').mockImplementation(() => {});
  deleteUserSearch({ ...odense, searchID: 'at the backend', isSaved: true });
  expect(remove).not.toHaveBeenCalled();
  expect(sheet()).toMatchObject({ search: { searchID: 'at the backend' }, ui: { confirmDeleteModal: true } });
  saveSearchService.closeConfirmDeleteModal();
  deleteUserSearch(odense);
  expect(remove).toHaveBeenCalledTimes(1);
});
