import type { LocationSearchResult } from '@/api-client/records/location';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import {
  type AutocompleteGroup,
  type ToAddressGroup,
  type ToPlaceGroup,
  toSearchCasesAutocompleteGroups,
  toSearchRentalsAutocompleteGroups,
  toSearchSoldAddressesAutocompleteGroups,
} from '@/domain/shared-utils/to-search-autocomplete-groups';

/** Suggestions for homes to buy or to rent. */
export function mobileToSearchCasesAutocompleteGroups(
  answer: LocationSearchResult,
  scope: SearchFiltersScope,
): AutocompleteGroup[] {
  const toGroups = scope === 'rent' ? toSearchRentalsAutocompleteGroups : toSearchCasesAutocompleteGroups;
  return toGroups(answer, [], toAddressGroup, toGeoLocationGroup);
}

export function mobileToSearchSoldAddressesAutocompleteGroups(
  answer: LocationSearchResult,
): AutocompleteGroup[] {
  return toSearchSoldAddressesAutocompleteGroups(answer, [], toAddressGroup, toGeoLocationGroup);
}

/** An address leads straight to its page: that of the case, or of the address where no case is sought. */
const toAddressGroup: ToAddressGroup = ({ scope, groupName, addresses }) => ({
  name: groupName,
  items: addresses.map(({ name, addressID, caseID }) => ({
    value: name,
    resultUrl: scope === 'sold' || scope === 'all' ? addressID : caseID,
  })),
});

const toGeoLocationGroup: ToPlaceGroup = ({ groupName, entities }) => ({
  name: groupName,
  items: entities.map(({ name, municipality, count, slug }) => ({
    // Many places share a name.
    value: groupName === 'Sted' && municipality ? `${name}, ${municipality} kommune` : name,
    count,
    slug,
  })),
});
