import { storage } from '@/platform/storage/storage';
import { asyncStorageStrategy } from './async-storage-strategy';

it('keeps the places of a search, made here or sent by the backend', async () => {
  const query = {
    addressTypes: new Set(['villa', 'condo']),
    cities: ['Odense'],
    provinces: new Set(),
    radius: { radius: 1000, center: new Set([12.5, 55.6]) },
  };
  await asyncStorageStrategy.setItem('userSearches@store', { savedSearches: [{ query }] });

  expect(await asyncStorageStrategy.getItem('userSearches@store')).toEqual({
    savedSearches: [
      {
        query: {
          addressTypes: new Set(['villa', 'condo']),
          cities: new Set(['Odense']),
          radius: { radius: 1000, center: new Set([12.5, 55.6]) },
        },
      },
    ],
  });
  expect(await asyncStorageStrategy.getItem('never written')).toBeNull();
});

it('begins anew where the stored text is broken, and keeps that text aside', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await storage.setItem('userSearches@store', '{"unsavedSearches":[{"searchI');

  expect(await asyncStorageStrategy.getItem('userSearches@store')).toBeNull();
  expect(await storage.getItem('userSearches@store.unreadable')).toBe('{"unsavedSearches":[{"searchI');
  warn.mockRestore();
});
