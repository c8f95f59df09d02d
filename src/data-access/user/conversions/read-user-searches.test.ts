import type { UserSearch } from '@/domain/search/user-search';
import { readUserSearches } from './read-user-searches';

it('leaves out what nobody could run, names what has no name, and keeps the rest', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const query = { municipalities: ['Odense'] };
  const stored: unknown[] = [
    { searchID: 'a', query, metadata: { name: 'Fyn' } },
    null,
    { searchID: 'b', metadata: { name: 'Uden søgning' } },
    { searchID: 'c', query: { cities: 5 }, metadata: { name: 'Tal for byer' } },
    { searchID: 'd', query: { polygon: { features: 'x' } }, metadata: { name: 'Tekst for område' } },
    {
      searchID: 'h',
      query: { polygon: { features: [{ geometry: {} }] } },
      metadata: { name: 'Uden hjørner' },
    },
    { searchID: 'e', query },
    {
      searchID: 'g',
      query: { zipCodes: [{ zipCode: 5000, name: 'Odense C' }], cities: [{ name: 'Bogense' }] },
    },
    { searchID: 'f', query: { ...query, scope: 'PREVIEW' }, metadata: { name: 'Kommer snart' } },
  ];
  expect(readUserSearches(stored as UserSearch[]).map(({ metadata }) => metadata.name)).toEqual([
    'Fyn',
    'Odense, alle boligtyper',
    'Bogense, 5000 Odense C, alle boligtyper',
  ]);
  expect(warn).toHaveBeenCalledTimes(6);
});
