import type { SearchFilters, SearchLocationsFilters } from '@/domain/search/search-filters';
import { fromRoadPairs, toRoadPairs, zipCodesOf } from './road-pairs';
import type { SearchTag } from './search-tag';
import { parseZipCode, splitRoads } from './split-roads';
import type { LOCATION_FIELDS } from './tagged-fields';

type LocationField = (typeof LOCATION_FIELDS)[number];

export type LocationAddition = { [field in LocationField]?: SearchTag };

/** The changed fields only, to be laid over the filters. */
export function addToSearchLocationsFilters(
  addition: LocationAddition,
  filters: Partial<SearchFilters>,
): Partial<SearchLocationsFilters> {
  const changes: Partial<SearchLocationsFilters> = {};
  for (const [field, tag] of Object.entries(addition)) {
    Object.assign(changes, ADD[field as LocationField](tag, { ...filters, ...changes }));
  }
  return changes;
}

type Add = (tag: SearchTag, filters: Partial<SearchFilters>) => Partial<SearchLocationsFilters>;

const ADD: Record<LocationField, Add> = {
  provinces: ({ itemName }, { provinces = [] }) => ({ provinces: [...provinces, itemName] }),
  municipalities: ({ itemName }, { municipalities = [] }) => ({
    municipalities: [...municipalities, { name: itemName }],
  }),
  cities: ({ itemName }, { cities = [] }) => ({ cities: [...cities, { name: itemName }] }),
  zipCodes: ({ itemName }, filters) => {
    const { pairs, otherZipCodes } = toRoadPairs(filters);
    return { zipCodes: fromRoadPairs(pairs, [...otherZipCodes, parseZipCode(itemName)]).zipCodes };
  },
  roads: ({ itemName }, filters) => {
    const { roads, zipCodes } = splitRoads([itemName]);
    const added = toRoadPairs({ roads, zipCodes }).pairs;
    const { pairs, otherZipCodes } = toRoadPairs(filters);
    // The same road in another town takes the place of the first one, whose zip code stays as a tag.
    const replaced = pairs.filter(({ road }) => roads.includes(road));
    const kept = pairs.filter(({ road }) => !roads.includes(road));
    return fromRoadPairs([...kept, ...added], [...otherZipCodes, ...zipCodesOf(replaced)]);
  },
  places: ({ itemName, slug }, { places = [] }) => ({ places: [...places, { name: itemName, slug }] }),
  customAreas: ({ itemName }, { customAreas = [] }) => ({
    customAreas: [...customAreas, { name: itemName }],
  }),
};
