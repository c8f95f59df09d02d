import type { SearchLocationsFilters, ZipCodeFilter } from '@/domain/search/search-filters';
import { formatZipCode } from '@/domain/shared-formatters/format-location';

/** A road and the zip code in which it lies. */
export type RoadPair = { road: string; zipCode?: ZipCodeFilter };

type Locations = Partial<Pick<SearchLocationsFilters, 'roads' | 'zipCodes'>>;

/**
 * Road i lies in zip code i; the zip codes after those were chosen for themselves. Nothing else in a
 * search marks the pairs, so whoever adds or removes one has to take them apart and put them together.
 */
export function toRoadPairs({ roads = [], zipCodes = [] }: Locations) {
  return {
    // A stored search keeps each zip code once, also when several roads lie in it.
    pairs: roads.map(
      (road, position): RoadPair => ({ road, zipCode: zipCodes[position] ?? zipCodes.at(-1) }),
    ),
    otherZipCodes: zipCodes.slice(roads.length),
  };
}

export function fromRoadPairs(pairs: RoadPair[], otherZipCodes: ZipCodeFilter[]): Required<Locations> {
  const paired = zipCodesOf(pairs);
  return {
    zipCodes: [...paired, ...otherZipCodes.filter((zipCode) => !paired.includes(zipCode))],
    roads: pairs.map(({ road }) => road),
  };
}

export function zipCodesOf(pairs: RoadPair[]): ZipCodeFilter[] {
  return pairs.flatMap(({ zipCode }) => zipCode ?? []);
}

/** As it is suggested: "Skolevej, 8000 Aarhus C". */
export function roadText({ road, zipCode }: RoadPair): string {
  return zipCode ? `${road}, ${formatZipCode(zipCode)}` : road;
}
