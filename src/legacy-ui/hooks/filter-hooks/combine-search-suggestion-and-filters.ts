/*
 * Lays chosen places over a set of search filters and returns the result as a new object. For each
 * group that the search knows, the first choice of that group is found, and TO_FILTERS turns its
 * names into the shape that the filter has. Groups that are not in AVAILABLE_SEARCH_GROUPS have no
 * effect.
 */
import type { SearchFilters } from '@/domain/search/search-filters';
import { AVAILABLE_SEARCH_GROUPS } from '@/domain/shared-constants/web-site/available-search-groups';

type Filters = Partial<SearchFilters>;
type SearchGroup = (typeof AVAILABLE_SEARCH_GROUPS)[number];
type ChosenGroup = { group: string; name: readonly string[] };

/** Narrows the filters to a chosen place, and to all that stand in `groups` beside it. */
export function combineSearchSuggestionAndFilters(
  filters: Filters,
  name = '',
  group = '',
  groups: readonly ChosenGroup[] = [],
): Filters {
  // An empty name becomes an empty list, which counts as no choice below.
  const suggestion = { group, name: name ? [name] : [] };
  const places = AVAILABLE_SEARCH_GROUPS.map((searchGroup) => {
    const chosen = [...groups, suggestion].find((candidate) => candidate.group === searchGroup);
    // A group without names adds an empty object, so what the filters held for it stays.
    return chosen?.name.length ? TO_FILTERS[searchGroup](chosen.name) : {};
  });
  // Whole fields are replaced and not merged, so chosen cities take the place of earlier ones. The
  // empty first object keeps the caller's filters unchanged.
  return Object.assign({}, filters, ...places);
}

/**
 * The Record type asks for an entry for each search group. Two of them fill `places`, and if both
 * are chosen the later one in AVAILABLE_SEARCH_GROUPS wins.
 */
const TO_FILTERS: Record<SearchGroup, (names: readonly string[]) => Filters> = {
  provinces: (names) => ({ provinces: [...names] }),
  municipalities: (names) => ({
    municipalities: names.map((name) => ({ name, municipalityCode: 0, slug: '' })),
  }),
  cities: (names) => ({ cities: names.map((name) => ({ name, zipCode: 0, slug: '' })) }),
  // flatMap drops a name without a code, for which toZipCode gives an empty list.
  zipCodes: (names) => ({ zipCodes: names.flatMap(toZipCode) }),
  places: toPlaces,
  placeNames: toPlaces,
  roads: (names) => ({ roads: [...names] }),
  customAreas: (names) => ({ customAreas: names.map((name) => ({ name })) }),
};

function toPlaces(names: readonly string[]): Filters {
  return { places: names.map((name) => ({ name, slug: '' })) };
}

function toZipCode(name: string) {
  const zipCode = getZipCodeFromSearchName(name);
  return zipCode === undefined ? [] : { name, zipCode, slug: '' };
}

/** The code at the start of "2100 København Ø". */
export function getZipCodeFromSearchName(name: string): number | undefined {
  // Reads the first four characters at most: "2100 København Ø" gives 2100, and "Odense" gives NaN
  // and so undefined.
  const zipCode = Number.parseInt(name.slice(0, 4), 10);
  return Number.isNaN(zipCode) ? undefined : zipCode;
}
