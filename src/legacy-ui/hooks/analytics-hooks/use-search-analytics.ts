/*
 * Sends one event for a chosen suggestion, made up of the search term, the place and a summary of
 * the filters. describePlace puts the suggestion's name in the field of its group and leaves the
 * other fields empty.
 */
import type { SearchFilters } from '@/domain/search/search-filters';
import { type AnalyticsParams, logEvent } from '@/foundation/mobile-hooks/analytics-hooks/analytics-events';
import { SearchType } from '../../utils/search-type';
import { summarizeFilters } from './summarize-filters';

type Suggestion = { group: string; name?: string };

/** Tells of what people search for. */
export function useSearchAnalytics() {
  return operations;
}

const operations = {
  trackSelectSuggestion(
    suggestion: Suggestion | undefined,
    searchTerm: string,
    resultsCount?: number,
    searchType: SearchType = SearchType.onMarket,
    filters?: Partial<SearchFilters>,
  ) {
    // A count of 0 is sent as an empty string, just like a missing count. Without a suggestion the
    // spread adds no place fields.
    logEvent('AnalyticsEventViewSearchResults', {
      ...(suggestion && describePlace(suggestion)),
      AnalyticsParameterSearchTerm: searchTerm,
      searchResults: resultsCount || '',
      searchType: searchType === SearchType.offMarket ? 'solgte' : 'tilsalg',
      ...summarizeFilters(filters),
      searchFilterFreeText: '',
      searchFilterHousingType: '',
      searchFilterInclude: 'withCellar:false|withPriceDecrease:false|withOpenHouse:false',
    });
  },
};

/** The name of a road reads "Skolevej, 8000 Aarhus C". */
function describePlace({ group, name }: Suggestion): AnalyticsParams {
  if (group === 'roads' && name === undefined) {
    console.log('Error trying to searchSuggestionToSearchTracking()', 'A road has no name.');
    return {};
  }
  // Gives the name to the group it belongs to and an empty string to the others, so the fields can
  // be filled without a branch for each group.
  const nameIn = (wanted: string) => (group === wanted ? (name ?? '') : '');
  const [roadName] = nameIn('roads').split(',');
  // The space belongs to the separator here, so "Åvej, 8000 Aarhus C" gives "8000 Aarhus C" with
  // no space before it.
  const [, roadPostCode] = nameIn('roads').split(', ');
  return {
    searchStreetName: roadName,
    searchPostCode: group === 'roads' ? roadPostCode : nameIn('zipCodes'),
    searchCommune: nameIn('municipalities'),
    searchLocation: nameIn('cities'),
    searchPlace: nameIn('places'),
  };
}
