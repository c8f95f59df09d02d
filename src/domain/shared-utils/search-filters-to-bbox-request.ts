import type { SearchFilters } from '@/domain/search/search-filters';
import { searchedCode, withTownsByName } from './zip-code-text';

export type BboxRequest = {
  [field in
    | 'provinces'
    | 'municipalities'
    | 'zipCodes'
    | 'cities'
    | 'roads'
    | 'placeNames'
    | 'customAreas']?: Set<string>;
};

/** Asks for the box round the chosen places: round the roads or neighbourhoods alone where there are any. */
export function searchFiltersToBboxRequest(filters: Partial<SearchFilters>): BboxRequest {
  const { provinces, municipalities, zipCodes, cities, roads, places, customAreas } =
    withTownsByName(filters);

  if (roads?.length && zipCodes?.length) {
    return {
      roads: new Set(
        roads.flatMap((road, position) => {
          const zip = zipCodes[position];
          return zip?.zipCode && zip.name ? [`${road}, ${searchedCode(zip)} ${zip.name}`] : [];
        }),
      ),
    };
  }

  if (places?.length && municipalities?.length) {
    return {
      placeNames: new Set(
        places.flatMap(({ name }, position) => {
          const municipality = municipalities[position]?.name;
          return municipality ? [`${name},${municipality}`] : [];
        }),
      ),
    };
  }

  return {
    provinces: new Set(provinces),
    municipalities: new Set(municipalities?.map(({ name }) => name)),
    zipCodes: new Set(zipCodes?.flatMap(searchedCode)),
    cities: new Set(cities?.map(({ name }) => name)),
    placeNames: new Set(places?.map(({ name }) => name)),
    customAreas: new Set(customAreas?.map(({ name }) => name)),
  };
}
