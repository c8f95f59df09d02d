/*
 * Works out which location filters change when chosen tags are added to a search. Each field has
 * its own function in ADD, which takes the tag and the current filters and returns new lists
 * without altering the old ones. Roads and zip codes depend on each other, so they are split into
 * pairs, extended and joined again. The caller gets only the changed fields and merges them
 * itself.
 */
import type { SearchFilters, SearchLocationsFilters } from '@/domain/search/search-filters';
import { toPlacePairs } from './place-pairs';
import { fromRoadPairs, type RoadPair, toRoadPairs } from './road-pairs';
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
  // Must come before the loop, so that a municipality added along with a place is appended to a
  // list that already has one entry for each earlier place.
  const before = addition.places ? withMunicipalityOfEach(filters) : filters;
  const changes: Partial<SearchLocationsFilters> = {};
  for (const [field, tag] of Object.entries(addition)) {
    // Each step sees the changes of the steps before it. Without that, a zip code and a road added
    // together would both start from the old zip codes, and the later would overwrite the earlier.
    Object.assign(changes, ADD[field as LocationField](tag, { ...before, ...changes }));
  }
  return changes;
}

/** A stored search names a municipality once for all of its places. Beside another one, nobody could tell them apart. */
function withMunicipalityOfEach(filters: Partial<SearchFilters>): Partial<SearchFilters> {
  const { pairs, otherMunicipalities } = toPlacePairs(filters);
  const municipalities = pairs.flatMap(({ municipality }) => municipality ?? []);
  // Pairs without a municipality add nothing to the list, so equal lengths mean that each place
  // has one. Two places in the same municipality then yield its name twice, in the order of the
  // places. If one lacks it, the filters stay as they are, since a shorter list would no longer
  // line up.
  return municipalities.length === pairs.length
    ? { ...filters, municipalities: [...municipalities, ...otherMunicipalities] }
    : filters;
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
    // The new code joins those that belong to no road, and the whole list is rebuilt so that the
    // codes of roads keep their place in it. The roads do not change and are not returned.
    return { zipCodes: fromRoadPairs(pairs, [...otherZipCodes, parseZipCode(itemName)]).zipCodes };
  },
  roads: ({ itemName }, filters) => {
    const { pairs, otherZipCodes } = toRoadPairs(filters);
    // Many towns have a road of the same name, so only both together tell whether it is there already.
    const isHeld = (added: RoadPair) =>
      pairs.some(({ road, zipCode }) => road === added.road && zipCode?.zipCode === added.zipCode?.zipCode);
    // One tag can stand for several roads, so each is checked by itself and only the new ones are
    // added.
    const added = toRoadPairs(splitRoads([itemName])).pairs.filter((pair) => !isHeld(pair));
    return fromRoadPairs([...pairs, ...added], otherZipCodes);
  },
  places: ({ itemName, slug }, { places = [] }) => ({ places: [...places, { name: itemName, slug }] }),
  customAreas: ({ itemName }, { customAreas = [] }) => ({
    customAreas: [...customAreas, { name: itemName }],
  }),
};
