import { createMemoryStorage } from '../platform/storage/memory-storage';
import { installStorage, storage } from '../platform/storage/storage';
import { takeOverOldStore } from './take-over-old-store';

const others = { theme: 'dark', map: { center: { lat: 55 }, coordinates: [] } };
const settings = { search: { mapDrawingGuide: true } };
const search = (municipalities: unknown) => ({ searchID: 'old', query: { municipalities } });

it.each([
  ['nothing', null, '{}', []],
  ['no recent searches', { userSearches: { filters: 1 }, ...others }, others, []],
  [
    'searches and settings',
    { userSearches: { unsavedSearches: [search(['Odense'])] }, userConfigMobile: settings, ...others },
    others,
    [[search(new Set(['Odense']))], settings],
  ],
  ['half a text', '{"userSearches', '{"userSearches', []],
])('takes over what an older version kept: %s', async (_case, kept, left, taken) => {
  jest.spyOn(console, 'warn').mockImplementation();
  installStorage(createMemoryStorage(kept ? { 'kv-app-store': toText(kept) } : {}));
  const received: unknown[] = [];
  const heir = { migrateFromLegacyStore: (value: unknown) => void received.push(value) };

  await takeOverOldStore({ userSearchesService: heir, userConfigService: heir });
  expect(received).toEqual(taken);
  expect(await storage.getItem('kv-app-store')).toBe(toText(left));
});

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
