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
