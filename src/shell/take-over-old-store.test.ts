import { createMemoryStorage } from '@/platform/storage/memory-storage';
import { installStorage, storage } from '@/platform/storage/storage';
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
  const heir = { migrateFromLegacyStore: async (value: unknown) => void received.push(value) };

  await takeOverOldStore({ userSearchesService: heir, userConfigService: heir });
  expect(received).toEqual(taken);
  expect(await storage.getItem('kv-app-store')).toBe(toText(left));
});

it('keeps the old store until its searches are in their new place', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const kept = toText({ userSearches: { unsavedSearches: [search(['Odense'])] } });
  installStorage(createMemoryStorage({ 'kv-app-store': kept }));
  const heir = { migrateFromLegacyStore: () => Promise.reject(new Error('disk full')) };
  await takeOverOldStore({ userSearchesService: heir, userConfigService: heir });
  expect(await storage.getItem('kv-app-store')).toBe(kept);
});

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
