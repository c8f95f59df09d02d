import { firstValueFrom } from 'rxjs';
import type { SavedAddress } from '@/data-access/user/favorite';
import type { UserSearch } from '@/domain/search/user-search';
import { createMemoryStorage } from '@/platform/storage/memory-storage';
import { Chance } from '../../sample-backend/world/chance';
import { endSearches, startSearch } from './start-search-for-tests';

/**
 * Saves, changes and deletes at random, as impatient people do, over a connection that loses requests and answers. Whenever
 * it comes to rest, the app shows what the backend has, has told of nothing that it did not take, and has told people of all
 * that came to nothing. Two people share the device, and find what they left undone as soon as they are back. Time is the
 * test's own, and the same seed takes the same way.
 */
it.each([1, 2, 3, 4, 5, 6, 7, 8])('shows what the backend has wherever the way %d ends', async (seed) => {
  chance = new Chance(`walk ${seed}`);
  accounts = {};
  wanted = [];
  person = 'ida';
  const storage = createMemoryStorage();
  let app = start(storage, 'ida');
  await pass(REST_MS);
  for (let rests = 0; rests < RESTS; rests++) {
    beginAnew();
    const way: string[] = [];
    connection = 'rough';
    for (let steps = chance.pick([1, 2, 3, 4, 5]); steps > 0; steps--) {
      const [name, take] = chance.pick(Object.entries(STEPS));
      way.push(name);
      isSignedIn = app.who() !== undefined;
      take(app);
      await pass(chance.pick([0, 0, 100, 1000, 5000]));
    }
    if (chance.happens(1 / 6)) {
      way.push('restart');
      isAnswerLost = true;
      await pass(10);
      readErrors(app);
      endSearches();
      app = start(storage, app.who());
    }
    connection = 'steady';
    await pass(REST_MS);
    await Promise.all([app.checkSession(), pass(1000)]);
    if (!app.who()) {
      readErrors(app);
      person = chance.pick(['ida', 'bo']);
      app.signIn(person);
    }
    await pass(REST_MS);
    // What got there though the answer was lost is known to the backend alone.
    if (isAnswerLost) await Promise.all([app.ask(), pass(1000)]);
    const has = whatIsThere(app.who());
    expect({ way, ...whatIsShown(app) }).toEqual({ way, ...has, open: [] });
    expect({ way, untrue: toldInVain(), twice: savedTwice(app.who()) }).toEqual({
      way,
      untrue: [],
      twice: [],
    });
    readErrors(app);
    expect({ way, lost: lostInSilence(has) }).toEqual({ way, lost: [] });
    wanted = wanted.filter(({ by }) => by !== person);
    app.readToasts();
    deleteUndeleted(app.who());
    await Promise.all([app.ask(), pass(1000)]);
  }
});

const RESTS = 40;
/** Longer than the slowest answers, one after the other. */
const REST_MS = 200_000;
const PLACES = ['Aarhus', 'Odense', 'Svendborg', 'Samsø'];
const HOMES = ['a-1', 'a-2', 'a-3'];

/** What people last wanted of each thing, and the error that tells them when it came to nothing. */
let wanted: { by: string; thing: string; value: unknown; error: string }[] = [];
/** Who holds the device, signed in or not. */
let person = 'ida';
let isSignedIn = true;
/** Successes that people were told of, by the id of the toast. */
const told = new Map<string, string>();
/** What the backend has taken. */
let taken: string[] = [];
let isAnswerLost = false;

function beginAnew() {
  told.clear();
  taken = [];
  isAnswerLost = false;
}

const SUCCESSES = {
  'Søgning opdateret': 'PUT searches',
  'Søgning er ikke længere gemt': 'DELETE searches',
  'Boligen er gemt': 'PUT addresses',
  'Boligen er ikke længere gemt': 'DELETE addresses',
  'Samtykke opdateret': 'PUT profile',
};

/** What people do, by the commands that the screens give for it. */
const STEPS: Record<string, (app: App) => void> = {
  'save a search': ({ mobileSearchService, saveSearchService, handleSaveSearch }) => {
    const itemName = chance.pick(PLACES);
    saveSearchService.closeModal();
    mobileSearchService.resetFilters();
    mobileSearchService.addSearchTag({ municipalities: { itemName, groupName: 'Kommune' } });
    handleSaveSearch();
    want(`search ${itemName}`, expect.any(String), 'Søgning kunne ikke gemmes');
  },
  'open a saved search': ({ saveSearchService, saved }) => {
    const search = chance.pick(saved());
    if (!search) return;
    saveSearchService.closeModal();
    saveSearchService.update(search);
    saveSearchService.openModal();
  },
  'give it another name': ({ saveSearchService, saveSearchStore }) => {
    const search = searchOf(saveSearchStore.value);
    if (!search) return;
    const name = `Drøm ${Math.floor(chance.between(0, 1000))}`;
    saveSearchService.updateSearchName(name);
    want(`search ${placeOf(search)}`, name, 'Søgning kunne ikke ');
  },
  'switch its mails': ({ saveSearchService, saveSearchStore }) => {
    const search = searchOf(saveSearchStore.value);
    if (!search) return;
    saveSearchService.updateEmailNotification(!search.metadata.subscribe?.email);
    want(`search ${placeOf(search)}`, search.metadata.name, 'Søgning kunne ikke ');
  },
  'close the sheet': ({ saveSearchService }) => saveSearchService.closeModal(),
  'delete a search': ({ userSearchesService, saved }) => {
    const search = chance.pick(saved());
    if (!search) return;
    userSearchesService.delete(search);
    want(`search ${placeOf(search)}`, undefined, 'Søgning kunne ikke ');
  },
  'tap a heart': ({ mobileFavoritesService, mobileFavoritesStore }) => {
    const addressID = chance.pick(HOMES);
    if (mobileFavoritesStore.value.underWay.has(addressID)) return;
    mobileFavoritesService.toggleAddress({ addressID } as SavedAddress);
    const isRemoved = mobileFavoritesStore.value.ui.confirmDeleteModal;
    if (isRemoved) mobileFavoritesService.confirmDelete();
    want(`home ${addressID}`, isRemoved ? undefined : true, 'Boligen kunne ikke gemmes');
  },
  'move a switch': ({ authService }) => {
    const name = chance.pick(['searches', 'favorites']);
    const value = chance.happens(0.5);
    authService.updateUserConsent({ [name]: value });
    want(`consent ${name}`, value, 'Fejl');
  },
  'sign out': ({ signOut }) => signOut(),
  'let the session run out': ({ endSession }) => endSession(),
  'end the session from another device': ({ forgetSession }) => forgetSession(),
};

/** What the sheet tells to be saved. One that could not be saved waits there for the next try. */
function searchOf({ search, isNew, isSaved }: App['saveSearchStore']['value']) {
  return isNew || isSaved ? search : undefined;
}

function want(thing: string, value: unknown, error: string) {
  // They are led to the login.
  if (!isSignedIn) return;
  wanted = wanted.filter((other) => other.by !== person || other.thing !== thing);
  wanted.push({ by: person, thing, value, error });
}

function readErrors(app: App) {
  wanted = wanted.filter(
    ({ by, error }) => by !== person || !app.errors().some((title) => title.startsWith(error)),
  );
}

type App = ReturnType<typeof start>;

function start(storage: ReturnType<typeof createMemoryStorage>, user: string | undefined) {
  const app = startSearch({
    storage,
    more: () => {
      const { identity } =
        require('@/platform/identity/identity') as typeof import('@/platform/identity/identity');
      const { fetchAuthSession, getCurrentUser } = identity;
      for (const username of ['ida', 'bo']) identity.signUp({ username, password: 'hemmelig' });
      const signIn = (username: string) => {
        Object.assign(identity, { fetchAuthSession, getCurrentUser });
        isSessionForgotten = false;
        identity.signIn({ username, password: 'hemmelig' });
      };
      if (user) signIn(user);
      return {
        signIn,
        signOut: () => identity.signOut(),
        endSession: () => {
          identity.fetchAuthSession = async () => {
            await delay(100);
            await identity.signOut();
            return {};
          };
        },
        forgetSession: () => {
          isSessionForgotten = true;
          identity.getCurrentUser = async () => {
            await delay(100);
            throw Object.assign(new Error(), { name: 'NotAuthorizedException' });
          };
        },
        ...(require('@/data-access/user/favorites-service') as typeof import('@/data-access/user/favorites-service')),
        ...(require('@/services/mobile-auth/auth-service') as typeof import('@/services/mobile-auth/auth-service')),
        ...(require('./mobile-favorites/mobile-favorites-query') as typeof import('./mobile-favorites/mobile-favorites-query')),
        ...(require('./mobile-favorites/mobile-favorites-service') as typeof import('./mobile-favorites/mobile-favorites-service')),
        ...(require('./mobile-favorites/mobile-favorites-store') as typeof import('./mobile-favorites/mobile-favorites-store')),
        ...(require('./save-search/handle-save-search') as typeof import('./save-search/handle-save-search')),
        ...(require('./save-search/save-search-service') as typeof import('./save-search/save-search-service')),
        ...(require('./save-search/save-search-store') as typeof import('./save-search/save-search-store')),
        ...(require('./user-searches/user-searches-query') as typeof import('./user-searches/user-searches-query')),
        ...(require('@/state/entity-store') as typeof import('@/state/entity-store')),
      };
    },
  });
  const { userStore, toastsStore, userSearchesQuery, userSearchesService, usersService, favoritesService } =
    app;
  toastsStore.entities$.subscribe((toasts) => {
    for (const { id, title } of toasts) told.set(id, title);
  });
  return {
    ...app,
    who: () => userStore.value.user?.username,
    saved: () => now(userSearchesQuery.savedSearches$),
    checkSession: () => firstValueFrom(usersService.getUser()).catch(() => {}),
    ask: () =>
      Promise.all([
        firstValueFrom(userSearchesService.fetchSavedSearches()),
        firstValueFrom(favoritesService.fetchAllIDs()),
        firstValueFrom(usersService.getUser()),
      ]),
    errors: () => [...toastsStore.value.entities.values()].map(({ title }) => title),
    readToasts: () => toastsStore.update(app.reset()),
  };
}

function whatIsShown(app: App) {
  const { userSearchesStore, saveSearchStore, mobileFavoritesQuery, mobileFavoritesStore, userStore } = app;
  const search = searchOf(saveSearchStore.value);
  const searches = app.saved().map(inWords).sort();
  return {
    searches,
    homes: [...now(mobileFavoritesQuery.addressIDs$)].sort(),
    consent: userStore.value.consent,
    open: [
      ...userSearchesStore.value.wishes.filter(({ username }) => username === person),
      ...mobileFavoritesStore.value.underWay.keys(),
      ...(search && !searches.includes(inWords(search)) ? [search] : []),
    ],
  };
}

function whatIsThere(user = '') {
  const { searches, homes, consent } = accountOf(user);
  return { searches: searches.map(inWords).sort(), homes: [...homes].sort(), consent };
}

function toldInVain() {
  const count = (all: Iterable<string>, one: string) => [...all].filter((other) => other === one).length;
  return Object.entries(SUCCESSES).filter(
    ([title, what]) => count(told.values(), title) > count(taken, what),
  );
}

/** Who saves anew what is being deleted has it twice when that fails. */
function savedTwice(user = '') {
  const places = accountOf(user)
    .searches.filter(({ searchID }) => !deletedIDs.has(searchID))
    .map(placeOf);
  return places.filter((place, index) => places.indexOf(place) !== index);
}

function deleteUndeleted(user = '') {
  const account = accountOf(user);
  account.searches = account.searches.filter(({ searchID }) => !deletedIDs.has(searchID));
}

function lostInSilence({ searches, homes, consent }: ReturnType<typeof whatIsThere>) {
  const has = new Map<string, unknown>([
    ...searches.map((text) => [`search ${text.split(': ')[0]}`, text.split(': ')[1]] as const),
    ...homes.map((id) => [`home ${id}`, true] as const),
    ...Object.entries(consent).map(([name, value]) => [`consent ${name}`, value] as const),
  ]);
  return wanted.filter(({ by, thing, value }) => {
    if (by !== person) return false;
    if (value === undefined) return has.has(thing);
    return typeof value === 'object' ? !has.has(thing) : has.get(thing) !== value;
  });
}

function placeOf({ query }: UserSearch) {
  return [...(query.municipalities ?? [])].join();
}

function inWords(search: UserSearch) {
  const { name, subscribe } = search.metadata;
  return `${placeOf(search)}: ${name}: ${subscribe?.email}`;
}

type Account = { searches: UserSearch[]; homes: string[]; consent: object };
let accounts: Record<string, Account> = {};
let count = 0;

function accountOf(user: string) {
  accounts[user] ??= { searches: [], homes: [], consent: { searches: true, favorites: true } };
  return accounts[user];
}

/** The backend, as far as it keeps something for people. */
function answer(method: string, path: string, account: Account, body: UserSearch & { consent?: object }) {
  const [, , kind, id = ''] = path.split('/');
  taken.push(`${method} ${kind}`);
  switch (`${method} ${kind}`) {
    case 'GET profile':
      return { consent: account.consent };
    case 'PUT profile':
      account.consent = { ...account.consent, ...body.consent };
      return { consent: account.consent };
    case 'GET searches':
      return { searches: account.searches };
    case 'POST searches': {
      const saved = { ...body, searchID: `saved-${++count}` };
      account.searches = [...account.searches, saved];
      return saved;
    }
    case 'PUT searches':
      if (!account.searches.some(({ searchID }) => searchID === id)) return undefined;
      account.searches = account.searches.map((held) =>
        held.searchID === id ? { ...body, searchID: id } : held,
      );
      return { ...body, searchID: id };
    case 'DELETE searches':
      if (!account.searches.some(({ searchID }) => searchID === id)) return undefined;
      account.searches = account.searches.filter(({ searchID }) => searchID !== id);
      return {};
    case 'GET favorites':
      if (id === 'ids') return { addressIDs: account.homes, previewIDs: [] };
      return {
        favorites: account.homes.map((addressID) => ({ address: { addressID } })),
        totalHits: account.homes.length,
      };
    case 'PUT addresses':
      account.homes = [...new Set([...account.homes, id])];
      return {};
    case 'DELETE addresses':
      account.homes = account.homes.filter((home) => home !== id);
      return {};
    default:
      return {};
  }
}

const deletedIDs = new Set<string>();
let chance: Chance;
let isSessionForgotten = false;
let connection: 'rough' | 'steady' = 'steady';

beforeAll(() => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  jest.useFakeTimers();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (url, { method = 'GET', headers, body, signal } = {}) => {
      const { pathname } = new URL(String(url));
      // What the searches find makes no difference here.
      if (!pathname.startsWith('/user/')) return new Promise(() => {});
      const fate = connection === 'rough' ? Math.floor(chance.between(0, 10)) : 9;
      if (method === 'DELETE') deletedIDs.add(pathname.split('/')[3] ?? '');
      const travel = () => delay(connection === 'rough' ? chance.pick([20, 200, 2000, 20_000]) : 20);
      await travel();
      if (fate === 0) throw new TypeError('Failed to fetch');
      if (fate === 1) return new Response('{}', { status: 500 });
      const user = /token-of-(\w+)/.exec((headers as Record<string, string>).authorization ?? '')?.[1];
      if (!user || isSessionForgotten) return new Response('{}', { status: 401 });
      const content = answer(method, pathname, accountOf(user), JSON.parse(String(body ?? '{}')));
      await travel();
      isAnswerLost ||= fate === 2 || Boolean(signal?.aborted);
      if (fate === 2) throw new TypeError('Failed to fetch');
      return new Response(JSON.stringify(content ?? {}), { status: content ? 200 : 404 });
    });
});

function delay(timeMs: number) {
  return new Promise((resolve) => setTimeout(resolve, timeMs));
}

function pass(timeMs: number) {
  return jest.advanceTimersByTimeAsync(timeMs);
}

function now<Value>(stream$: { subscribe: (next: (value: Value) => void) => { unsubscribe: () => void } }) {
  let value!: Value;
  stream$
    .subscribe((next) => {
      value = next;
    })
    .unsubscribe();
  return value;
}
