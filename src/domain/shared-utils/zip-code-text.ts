import type { SearchLocationsFilters, ZipCodeFilter } from '@/domain/search/search-filters';
import { formatZipCode } from '@/domain/shared-formatters/format-location';

/** Without the range to which it may belong, as the backend keeps it in a saved search. */
export function zipCodeText({ name, zipCode }: ZipCodeFilter): string {
  return formatZipCode({ name, zipCode });
}

/** What the backend looks for: the zip codes of one district go by the group that they share. */
export function searchedCode({ group, zipCode }: ZipCodeFilter): string | [] {
  return group || zipCode?.toString() || [];
}

/** A saved search may name a town without its zip code. It is then looked for as a town, or the whole country would be. */
export function withTownsByName<Filters extends Partial<SearchLocationsFilters>>(filters: Filters): Filters {
  const { zipCodes = [], cities = [], roads } = filters;
  const towns = zipCodes.filter((zipCode) => searchedCode(zipCode).length === 0);
  // Beside roads they only say where these lie.
  if (towns.length === 0 || roads?.length) return filters;
  return {
    ...filters,
    cities: [...cities, ...towns.map(({ name }) => ({ name }))],
    zipCodes: zipCodes.filter((zipCode) => !towns.includes(zipCode)),
  };
}
