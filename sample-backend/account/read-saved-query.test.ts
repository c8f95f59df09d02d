/*
 * Checks that a saved search, read by `readSavedQuery` and run by `createHomeFilter`, finds the
 * home it was made from and not one in another municipality. The rows hold functions instead of
 * queries, as the roads and coordinates come from whichever home the world offers.
 */
import type { SavedSearchQuery } from '@/domain/search/user-search';
import { createHomeFilter } from '../search/home-filter';
import { createWorld } from '../world/create-world';
import type { Home } from '../world/world';
import { readSavedQuery } from './read-saved-query';

const world = createWorld();

/**
 * Throws when the world has no such home, so that a change in the world's data shows up here and
 * not as a failed match.
 */
function homeIn(municipality: string, kind?: string) {
  const home = world.homes.find(
    ({ road, addressType }) =>
      road.town.municipality.name === municipality && (!kind || addressType === kind),
  );
  if (!home) throw new Error(`No home in ${municipality}`);
  return home;
}

/**
 * Longitude comes first, as in GeoJSON.
 */
const point = (longitude: number, latitude: number) => ({
  type: 'Feature' as const,
  geometry: { type: 'Point' as const, coordinates: [longitude, latitude] },
});

// In the first row two roads share one zip code, so the second road must fall back on the last
// code in the list. The corners of the drawn area average out to the home's own position, which
// puts it inside the triangle.
it.each<[string, (home: Home) => SavedSearchQuery]>([
  [
    'roads that share a zip code',
    ({ road }) => ({
      roads: ['Findes Ikke Vej', road.name],
      zipCodes: [`${road.zipCode} ${road.town.zip.name}`],
    }),
  ],
  [
    'a circle',
    ({ longitude, latitude }) => ({ radius: { radius: 500, center: new Set([longitude, latitude]) } }),
  ],
  [
    'a drawn area',
    ({ longitude: x, latitude: y }) => ({
      polygon: {
        type: 'FeatureCollection',
        features: [point(x - 0.01, y - 0.01), point(x + 0.01, y - 0.01), point(x, y + 0.02)],
      },
    }),
  ],
  ['a free text', ({ road }) => ({ text: road.name, cities: [road.town.city] })],
  ['farms', () => ({ addressTypes: ['farm'], municipalities: ['Aalborg'] })],
])('finds the homes of a saved search by %s', (name, queryFor) => {
  // The query names only `farm` while the home is a hobby farm, so this row checks that the one
  // includes the other.
  const home = homeIn('Aalborg', name === 'farms' ? 'hobby farm' : undefined);
  const matches = createHomeFilter(world, readSavedQuery(queryFor(home)));
  expect(matches(home)).toBe(true);
  expect(matches(homeIn('Odense'))).toBe(false);
});
