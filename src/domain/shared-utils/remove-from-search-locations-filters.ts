import type { SearchFilters } from '@/domain/search/search-filters';
import { formatZipCode } from '@/domain/shared-formatters/format-location';
import { placeText, toPlacePairs } from './place-pairs';
import { fromRoadPairs, roadText, toRoadPairs, zipCodesOf } from './road-pairs';
import type { TaggedField } from './tagged-fields';

/** One tag text, or several, of each field. */
export type LocationRemoval = { [field in TaggedField]?: string | readonly string[] };

/** The changed fields only, to be laid over the filters. */
export function removeFromSearchLocationsFilters(
  removal: LocationRemoval,
  filters: Partial<SearchFilters>,
): Partial<Pick<SearchFilters, TaggedField>> {
  const changes: Partial<Pick<SearchFilters, TaggedField>> = {};
  for (const [field, names] of Object.entries(removal)) {
    const isRemoved = (name: string) => [names].flat().includes(name);
    Object.assign(changes, REMOVE[field as TaggedField](isRemoved, { ...filters, ...changes }));
  }
  return changes;
}

type Remove = (
  isRemoved: (name: string) => boolean,
  filters: Partial<SearchFilters>,
) => Partial<Pick<SearchFilters, TaggedField>>;

const REMOVE: Record<TaggedField, Remove> = {
  provinces: (isRemoved, { provinces = [] }) => ({
    provinces: provinces.filter((province) => !isRemoved(province)),
  }),
  municipalities: (isRemoved, { municipalities = [] }) => ({
    municipalities: municipalities.filter(({ name }) => !isRemoved(name)),
  }),
  cities: (isRemoved, { cities = [] }) => ({ cities: cities.filter(({ name }) => !isRemoved(name)) }),
  /** Named with its municipality, it takes that along. */
  places: (isRemoved, filters) => {
    const { pairs, otherMunicipalities } = toPlacePairs(filters);
    const kept = pairs.filter((pair) => !isRemoved(pair.place.name) && !isRemoved(placeText(pair)));
    const places = kept.map(({ place }) => place);
    if (!pairs.some((pair) => pair.municipality && isRemoved(placeText(pair)))) return { places };
    return {
      places,
      municipalities: [...kept.flatMap(({ municipality }) => municipality ?? []), ...otherMunicipalities],
    };
  },
  customAreas: (isRemoved, { customAreas = [] }) => ({
    customAreas: customAreas.filter(({ name }) => !isRemoved(name)),
  }),
  /** Named with its zip code, it takes that along. Otherwise the zip code stays behind as a tag of its own. */
  roads: (isRemoved, filters) => {
    const { pairs, otherZipCodes } = toRoadPairs(filters);
    const removedAlone = pairs.filter(({ road }) => isRemoved(road));
    const kept = pairs.filter((pair) => !isRemoved(pair.road) && !isRemoved(roadText(pair)));
    const { roads, zipCodes } = fromRoadPairs(kept, [...otherZipCodes, ...zipCodesOf(removedAlone)]);
    return isSameList(zipCodes, filters.zipCodes) ? { roads } : { roads, zipCodes };
  },
  /** Its roads go with it: without their zip code they would be looked for in another. */
  zipCodes: (isRemoved, filters) => {
    const { pairs, otherZipCodes } = toRoadPairs(filters);
    const { roads, zipCodes } = fromRoadPairs(
      pairs.filter(({ zipCode }) => !zipCode || !isRemoved(formatZipCode(zipCode))),
      otherZipCodes.filter((zipCode) => !isRemoved(formatZipCode(zipCode))),
    );
    return isSameList(roads, filters.roads) ? { zipCodes } : { roads, zipCodes };
  },
  radius: () => ({ radius: undefined }),
  polygon: () => ({ polygon: undefined }),
  travelTime: () => ({ travelTime: undefined, polygon: undefined }),
};

function isSameList(first: unknown[], second: unknown[] = []): boolean {
  return first.length === second.length && first.every((member, position) => member === second[position]);
}
