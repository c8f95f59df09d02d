/*
 * Sends one event that tells which places a shown list of results was searched by. The names of
 * each kind are joined by bars into one string, and roads are split into streets and post codes
 * first.
 */
import type { SearchFilters } from '@/domain/search/search-filters';
import { logEvent } from '@/foundation/mobile-hooks/analytics-hooks/analytics-events';

type SearchedPlaces = {
  [list in 'cities' | 'municipalities' | 'places' | 'zipCodes']?: readonly { name: string }[];
} & {
  /** As "Skolevej, 8000". */
  roads?: readonly string[];
  /**
   * Plain names already, so they skip namesOf.
   */
  provinces?: readonly string[];
  scope?: SearchFilters['scope'];
};

/** Tells of a shown list of results. */
export function useViewResultsAnalytics() {
  return operations;
}

const operations = {
  logPage({ cities, municipalities, places, zipCodes, provinces, scope, roads = [] }: SearchedPlaces) {
    // "Åvej, 8000" becomes two parts and "Byvej" just one, whose missing post code is then read as
    // an empty string.
    const roadParts = roads.map((road) => road.split(', '));
    logEvent('view_results_screen', {
      searchLocation: join(namesOf(cities)),
      searchCommune: join(namesOf(municipalities)),
      searchPlace: join(namesOf(places)),
      searchRegion: join(provinces),
      searchType: scope === 'sold' ? 'solgte' : 'tilsalg',
      searchStreetName: join(roadParts.map(([street = '']) => street)),
      searchPostCode: join([...roadParts.map(([, postCode = '']) => postCode), ...namesOf(zipCodes)]),
    });
  },
};

function namesOf(places: readonly { name: string }[] = []) {
  return places.map(({ name }) => name);
}

/**
 * Empty parts are dropped, so "8000", "" and "2100" give "8000|2100". A missing list gives an
 * empty string.
 */
function join(parts: readonly string[] = []) {
  return parts.filter(Boolean).join('|');
}
