import type { NamedLocation, SearchLocationsFilters, ZipCodeFilter } from '@/domain/search/search-filters';
import { searchedCode, withTownsByName } from './zip-code-text';

type SearchGeoLocationsRequest = {
  [field in
    | 'provinces'
    | 'municipalities'
    | 'cities'
    | 'zipCodes'
    | 'roads'
    | 'placeNames'
    | 'additionalCityNames'
    | 'customAreas']?: Set<string>;
};

/** The chosen places. Roads name their zip code or city themselves, which would otherwise widen the search again. */
export function toSearchGeoLocationsRequest(
  filters: Partial<SearchLocationsFilters>,
): SearchGeoLocationsRequest {
  const { provinces, municipalities, cities, zipCodes, roads, places, customAreas } =
    withTownsByName(filters);
  const hasRoads = Boolean(roads?.length);
  const placeNames = places?.length ? toNames(places) : undefined;
  return {
    provinces: provinces && new Set(provinces),
    municipalities: municipalities && toNames(municipalities),
    cities: cities?.length && !hasRoads ? toNames(cities) : undefined,
    zipCodes: zipCodes?.length && !hasRoads ? new Set(zipCodes.flatMap(searchedCode)) : undefined,
    roads: hasRoads ? new Set(toRoads(filters)) : undefined,
    placeNames,
    // Searches for addresses know places under this name.
    additionalCityNames: placeNames,
    customAreas: customAreas && toNames(customAreas),
  };
}

function toNames(locations: readonly NamedLocation[]): Set<string> {
  return new Set(locations.map(({ name }) => name));
}

/** A road without a town is searched by its name alone, rather than not at all. */
function toRoads({ roads = [], zipCodes, cities }: Partial<SearchLocationsFilters>): string[] {
  const towns = zipCodes?.length ? zipCodes.map(toTown) : (cities ?? []).map(({ name }) => name);
  return roads.map((road, position) => {
    const town = towns[position];
    return town ? `${road}, ${town}` : road;
  });
}

function toTown(zipCode: ZipCodeFilter): string {
  return zipCode.zipCode ? `${searchedCode(zipCode)} ${zipCode.name}` : zipCode.name;
}
