import type { SearchFilters } from '@/domain/search/search-filters';
import { minYearSoldFrom } from '@/domain/shared-constants/filter-bounds';
import { buildMapTilesUrl } from './build-map-tiles-url';
import { chooseMapResultsView } from './choose-map-results-view';
import { drawnArea } from './drawn-area';
import { createMobileSearchInitialState } from './mobile-search-state';
import { updateFilters } from './update-filters';

const { filters } = createMobileSearchInitialState();
const thisYear = new Date().getFullYear();

it.each<[Partial<SearchFilters>, Partial<SearchFilters>]>([
  [
    { priceMin: 0, priceMax: 25_000_000 },
    { priceMin: undefined, priceMax: undefined },
  ],
  [{ priceMax: 26_000_000 }, { priceMax: 26_000_000 }],
  [{ levelsMin: 1 }, { levelsMin: 1 }],
  [{ numberOfRoomsMax: 6 }, { numberOfRoomsMax: 6 }],
  [{ numberOfRoomsMax: 10 }, { numberOfRoomsMax: undefined }],
  [
    { yearBuiltFrom: 1900, yearBuiltTo: thisYear },
    { yearBuiltFrom: undefined, yearBuiltTo: undefined },
  ],
  [{ yearBuiltTo: thisYear - 1 }, { yearBuiltTo: thisYear - 1 }],
  [
    { balcony: false, text: '' },
    { balcony: undefined, text: undefined },
  ],
  [{ municipalities: [{ name: 'Odense' }] }, { municipalities: [] }],
  [{ addressTypes: undefined }, { addressTypes: [] }],
  [{ scope: 'rent' }, { scope: 'rent', view: 'list', sortBy: 'createdAt', sortAscending: true }],
])('takes over from a control what narrows the search: %j', (patch, expected) => {
  expect(updateFilters({ ...filters, perPage: 72 }, patch)).toEqual({ ...filters, ...expected, perPage: 24 });
});

it('keeps the list as long as it was for whoever only looks at the map', () => {
  const read = { ...filters, perPage: 72 };
  expect(updateFilters(updateFilters(read, { view: 'map' }), { view: 'list' })).toEqual(read);
});

it('fills in the years of the map of sold homes, and drops them with it', () => {
  const onMap = updateFilters(filters, { scope: 'sold', view: 'map' });
  expect(onMap).toMatchObject({ yearSoldFrom: thisYear - 1, yearSoldTo: thisYear });
  expect(updateFilters(onMap, { view: 'list' })).toMatchObject({
    yearSoldFrom: undefined,
    yearSoldTo: undefined,
  });
});

it('keeps all years that were chosen on the map of sold homes', () => {
  const onMap = updateFilters(filters, { scope: 'sold', view: 'map' });
  const all = updateFilters(onMap, { yearSoldFrom: minYearSoldFrom, yearSoldTo: thisYear });
  expect(updateFilters(updateFilters(all, { view: 'list' }), { view: 'map' })).toEqual(all);
  expect(all).toMatchObject({ yearSoldFrom: minYearSoldFrom, yearSoldTo: undefined });
});

it.each([
  [undefined, 1996],
  [2015, 2018],
  [thisYear - 1, thisYear - 1],
  [thisYear - 1, undefined],
  [thisYear, undefined],
])('keeps the chosen years %p to %p of sold homes on the map and back', (yearSoldFrom, yearSoldTo) => {
  const chosen = updateFilters(filters, { scope: 'sold', yearSoldFrom, yearSoldTo });
  const onMap = updateFilters(chosen, { view: 'map' });
  expect(onMap).toEqual({ ...chosen, view: 'map' });
  expect(updateFilters(onMap, { view: 'list' })).toEqual(chosen);
});

it.each<[Partial<SearchFilters>, RegExp]>([
  [{ scope: 'preview' }, /[^/]\/tile\?c=1&z=\{z\}&tileX=\{x\}&tileY=\{y\}$/],
  [
    { scope: 'rent', municipalities: [{ name: 'Høje-Taastrup' }] },
    /\/rentals\/tile\?.*&municipalities=H%C3%B8je-Taastrup$/,
  ],
  [
    { scope: 'sold', roads: ['Strandvejen'], zipCodes: [{ zipCode: 2900, name: 'Hellerup' }] },
    /\/addresses\/tile\?.*&roads=Strandvejen%252C%25202900%2520Hellerup$/,
  ],
])('asks for tiles of %j', (changes, address) => {
  expect(buildMapTilesUrl({ ...filters, ...changes })).toMatch(address);
});

it.each([
  [499, 90, 'pins'],
  [499, 91, 'tiles'],
  [500, 90, 'tiles'],
  [0, 0, 'tiles'],
])('shows %d homes at %d places as %s', (hits, groups, view) => {
  expect(chooseMapResultsView(hits, groups)).toBe(view);
});

it('closes a drawn line, keeps it light, and takes no second round, no line there and back and no scribble for an area', () => {
  const circle = Array.from({ length: 800 }, (_, step) => ({
    latitude: 55 + Math.sin((step / 400) * Math.PI),
    longitude: 10 + Math.cos((step / 400) * Math.PI),
  }));
  const points =
    drawnArea(circle, [8, 54, 13, 58])?.features.map(({ geometry }) => geometry.coordinates) ?? [];
  expect(points.length).toBeGreaterThan(400);
  expect(points.length).toBeLessThanOrEqual(500);
  expect(points[0]).toEqual([11, 55]);
  expect(points.at(-1)).toEqual(points[0]);
  const [start, end] = circle;
  expect(start && end && drawnArea([start, end, start], [8, 54, 13, 58])).toBeUndefined();
  expect(drawnArea(circle, [-90, 0, 90, 80])).toBeUndefined();
  for (const growth of [-0.2, 0.2]) {
    const spiral = Array.from({ length: 80 }, (_, step) => ({
      latitude: 55 + (1 + (growth * step) / 80) * Math.sin((step / 20) * Math.PI),
      longitude: 10 + (1 + (growth * step) / 80) * Math.cos((step / 20) * Math.PI),
    }));
    const round =
      drawnArea(spiral, [8, 54, 13, 58])?.features.map(({ geometry }) => geometry.coordinates) ?? [];
    expect(round.length).toBeGreaterThan(38);
    expect(round.length).toBeLessThan(45);
    // The larger of the two.
    const reach = Math.min(
      ...round.map(([longitude = 0, latitude = 0]) => Math.hypot(longitude - 10, latitude - 55)),
    );
    expect(reach).toBeGreaterThan(growth < 0 ? 0.89 : 1.09);
  }
  const slantingStroke = Array.from({ length: 9 }, (_, step) => ({
    latitude: 55 + step / 4,
    longitude: 9 + step / 4 + (step % 2) / 20,
  }));
  expect(drawnArea(slantingStroke, [8, 54, 13, 58])).toBeUndefined();
});
