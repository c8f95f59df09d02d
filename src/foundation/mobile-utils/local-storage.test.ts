import { createMemoryStorage } from '@/platform/storage/memory-storage';
import { installStorage, storage } from '@/platform/storage/storage';
import { readLocalStorage, writeLocalStorage } from './local-storage';

beforeEach(() => {
  installStorage(createMemoryStorage({ '@vrn_broken': '{"beenOpened' }));
  jest.spyOn(console, 'warn').mockImplementation();
});

it('gives back what was stored, and nothing after no value was', async () => {
  await writeLocalStorage('messaging', 'token');
  expect(await storage.getItem('@vrn_messaging')).toBe('"token"');
  expect(await readLocalStorage('messaging')).toBe('token');

  await writeLocalStorage('messaging', undefined);
  expect(await readLocalStorage('messaging')).toBeUndefined();
});

it('takes what cannot be read or written as absent', async () => {
  expect(await readLocalStorage('broken')).toBeUndefined();
  installStorage({
    ...storage,
    getItem: () => Promise.reject(new Error('locked')),
    setItem: () => Promise.reject(new Error('full')),
  });
  expect(await readLocalStorage('broken')).toBeUndefined();
  expect(await writeLocalStorage('review', { done: true })).toBe(false);
});
