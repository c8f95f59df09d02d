import { olderTilesUrl } from './older-tiles-url';

it.each([
  ['on-market', undefined, '/tile?c=1&z={z}&tileX={x}&tileY={y}'],
  [
    'off-market',
    { priceMin: 1, page: undefined, cities: [] },
    '/addresses/tile?c=1&z={z}&tileX={x}&tileY={y}&priceMin=1',
  ],
  [
    'on-market',
    { places: [{ name: 'Rørvig' }], roads: ['Vej 1', 'Vej'], zipCodes: [{ zipCode: 2100, name: 'By' }] },
    // Both roads lie in the one zip code. Their own texts were encoded before the whole.
    '/tile?c=1&z={z}&tileX={x}&tileY={y}&placeNames=R%C3%B8rvig&roads=Vej%25201%252C%25202100%2520By&roads=Vej%252C%25202100%2520By',
  ],
])('asks for tiles of %s homes with %j', (searchType, filters, path) => {
  expect(olderTilesUrl(searchType, filters)).toMatch(new RegExp(`${path.replace(/[?{}]/g, '\\$&')}$`));
});
