/*
 * Runs `persistStore` against storages made by hand, and looks at the state that comes out of a
 * read and at what reaches `setItem`. A test sets up a store, waits for `initialized$`, changes
 * the state and then waits for the queue of writes before it looks. Changes made while the first
 * read is still under way have a test of their own. Where reading fails or leaves out a field,
 * `console.warn` is silenced, as the code reports there.
 */
import { firstValueFrom } from 'rxjs';
import { settled } from '../../sample-backend/settled-for-tests';
import { createStore, setProp } from './entity-store';
import { persistStore, type StateStorage } from './persist-store';

const createSettings = () =>
  createStore({ name: 'settings', initialState: { tab: 'latest', homes: [] as string[], isOpen: false } });

/**
 * Stored homes come first, held ones after, and the set drops repeats. That matters because with
 * `takeOver` the storage is read before each write as well: ['old'] merged with a held ['old',
 * 'new'] must stay ['old', 'new'], not grow.
 */
function mergeHomes({ homes = [] }: { homes?: string[] }, held: { homes: string[] }) {
  return { homes: [...new Set([...homes, ...held.homes])] };
}

function storageWith(stored: unknown) {
  // Filled when a write ends, not when it begins, so the order in here is the order of the
  // endings.
  const written: unknown[] = [];
  const storage: StateStorage = {
    getItem: async () => stored,
    setItem: async (_key, value) => {
      // An early write that takes longer than a later one must still end first.
      await new Promise((resolve) => setTimeout(resolve, written.length === 0 ? 5 : 0));
      written.push(value);
    },
  };
  return { storage, written };
}

it('lays the stored fields over the state and then writes each change in order', async () => {
  const store = createSettings();
  const { storage, written } = storageWith({ tab: 'saved' });
  const { initialized$ } = persistStore(store, {
    key: 'settings@store',
    storage,
    // `isOpen` is left out on purpose: a change that `source` doesn't show must not cause a write.
    source: ({ tab, homes }) => ({ tab, homes }),
  });
  await firstValueFrom(initialized$);
  // `homes` was not among the stored fields, so it keeps its first value.
  expect(store.value).toMatchObject({ tab: 'saved', homes: [] });

  store.update(setProp('homes', ['a']));
  store.update(setProp('isOpen', true));
  store.update(setProp('homes', ['a', 'b']));
  await settled();

  // Three updates, two writes: after `isOpen` changed, `tab` and `homes` are still the same
  // values, so the comparison with what was seen last stops there.
  expect(written).toEqual([
    { tab: 'saved', homes: ['a'] },
    { tab: 'saved', homes: ['a', 'b'] },
  ]);
});

it.each([
  ['an empty storage', null, undefined, ['new']],
  ['a storage of which the state takes only a part', { homes: ['old'] }, mergeHomes, ['old', 'new']],
])('writes what has changed before %s answered', async (_case, stored, takeOver, homes) => {
  const store = createSettings();
  const { storage, written } = storageWith(stored);
  const { initialized$ } = persistStore(store, { key: 'settings@store', storage, takeOver });
  // Runs before the answer of `getItem` is taken up, as that comes in a later microtask. The read
  // then finds the state changed and leaves `seen` as it was, so the first look at the state
  // afterwards still finds a difference and writes it.
  store.update(setProp('homes', ['new']));
  await firstValueFrom(initialized$);
  await settled();
  // One entry, also with `takeOver`: the second read, just before the write, changes the state
  // again, but that must not count as a new change.
  expect(written).toMatchObject([{ homes }]);
});

it.each([
  ['nothing', async () => null],
  ['text that cannot be read', () => Promise.reject(new SyntaxError('Unexpected end of JSON input'))],
])('begins with the first state when the storage gives %s', async (_case, getItem) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const store = createSettings();
  const { initialized$ } = persistStore(store, {
    key: 'settings@store',
    storage: { getItem, setItem: async () => undefined },
  });
  // `initialized$` tells that reading has ended, not that it went well; a screen waiting for it
  // would otherwise hang on a broken storage.
  expect(await firstValueFrom(initialized$)).toBe(true);
  expect(store.value.tab).toBe('latest');
  warn.mockRestore();
});

it('leaves out a stored field of another kind, and keeps the others', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const store = createSettings();
  const { storage } = storageWith({ tab: 'saved', homes: null, isOpen: 'yes' });
  await firstValueFrom(persistStore(store, { key: 'settings@store', storage }).initialized$);
  expect(store.value).toMatchObject({ tab: 'saved', homes: [], isOpen: false });
  // Both odd fields, a null for a list and a text for a boolean, are named in a single warning.
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

it('goes on storing a list in which one thing is missing', async () => {
  const store = createSettings();
  // The null has to be gone before `takeOver` gets the list: `trim` would throw on it, the read
  // would fail, and with it each write, since a read comes first. What is left is ['old'], to
  // which 'new' is added.
  const { storage, written } = storageWith({ homes: ['old', null] });
  // As whoever compares the homes by their names.
  const takeOver: typeof mergeHomes = ({ homes = [] }, held) =>
    mergeHomes({ homes: homes.map((home) => home.trim()) }, held);
  const { initialized$ } = persistStore(store, { key: 'settings@store', storage, takeOver });
  await firstValueFrom(initialized$);
  store.update(setProp('homes', (homes) => [...homes, 'new']));
  await settled();
  expect(written).toMatchObject([{ homes: ['old', 'new'] }]);
});

it('never replaces what it could not read', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const store = createSettings();
  const items = new Map<string, unknown>([['settings@store', { tab: 'saved', homes: ['old'] }]]);
  let isOutOfOrder = true;
  const storage: StateStorage = {
    getItem: async (key) => {
      if (isOutOfOrder) throw new Error('disk I/O error');
      return items.get(key);
    },
    setItem: async (key, value) => items.set(key, value),
  };
  const { initialized$, whenStored } = persistStore(store, {
    key: 'settings@store',
    storage,
    takeOver: mergeHomes,
  });
  await firstValueFrom(initialized$);
  store.update(setProp('homes', ['new']));
  // The write begins with a read, which fails again, so `setItem` is not reached and the old homes
  // stay.
  await expect(whenStored()).rejects.toThrow('disk I/O error');
  expect(items.get('settings@store')).toMatchObject({ homes: ['old'] });

  isOutOfOrder = false;
  // The failed write must not block the queue. This one reads ['old'] at last, merges it with the
  // held ['new', 'newer'] and stores all three.
  store.update(setProp('homes', ['new', 'newer']));
  await whenStored();
  expect(items.get('settings@store')).toMatchObject({ homes: ['old', 'new', 'newer'] });
  warn.mockRestore();
});
