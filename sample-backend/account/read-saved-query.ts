import { toList } from '@/domain/search/to-list';
import type { SavedSearchQuery } from '@/domain/search/user-search';
import { includeHobbyFarm } from '@/domain/shared-constants/address-types/address-type-lists';
import { type RawQuery, readQuery } from '../search/search-query';

/** Saved searches call some filters by other names than the searches themselves. */
const NAMES: Record<string, string> = {
  text: 'freeText',
  preSale: 'presale',
  filterPriceDecrease: 'filterPriceDrop',
};

/** A saved search as the query that the app would send to run it, for a search that knows only some filters without the others. */
export function readSavedQuery(
  { radius, polygon, roads = [], zipCodes = [], ...filters }: SavedSearchQuery,
  known?: readonly string[],
) {
  const query: Record<string, RawQuery[string]> = {};
  for (const [name, value] of Object.entries(filters)) {
    if (value === undefined || value === null) continue;
    query[NAMES[name] ?? name] = typeof value === 'object' ? Array.from(value, String) : String(value);
  }

  // The app asks for these by itself where it runs a search.
  query.addressTypes = [...includeHobbyFarm(toList(filters.addressTypes))];

  const zips = [...zipCodes];
  // With roads, the zip codes only tell where each road is. Those in the same place share one.
  query.roads = Array.from(roads, (road, index) =>
    [road, zips[index] ?? zips.at(-1)].filter(Boolean).join(', '),
  );
  if (query.roads.length === 0) query.zipCodes = zips;

  if (radius) query.radius = `${radius.radius}|${[...radius.center].join()}`;
  if (polygon) {
    query.polygon = polygon.features.map(({ geometry }) => [...geometry.coordinates].join()).join('|');
  }
  const sent = Object.entries(query).filter(([name]) => known?.includes(name) ?? true);
  return readQuery(Object.fromEntries(sent));
}
