import type { LocationSearchResult } from '@/api-client/records/location';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { reduceAutocomplete } from '@/domain/shared-utils/reduce-autocomplete';
import { reduceToValidAutocomplete } from '@/domain/shared-utils/reduce-to-valid-autocomplete';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import type { AutocompleteGroup } from '@/domain/shared-utils/to-search-autocomplete-groups';
import {
  mobileToSearchCasesAutocompleteGroups,
  mobileToSearchSoldAddressesAutocompleteGroups,
} from '@/foundation/mobile-utils/autocomplete-groups';
import type { NavigateArguments } from '@/foundation/routes';

export const ADDRESS_GROUP = 'Adresse';

/** What was found for the typed text, without what is chosen already or can't be combined with it. */
export function toSuggestionGroups(
  found: LocationSearchResult | undefined,
  scope: SearchFiltersScope,
  tags: readonly SearchTag[],
): AutocompleteGroup[] {
  // Homes that come soon are not searched by name.
  if (!found || scope === 'preview') return [];
  const groups =
    scope === 'sold'
      ? mobileToSearchSoldAddressesAutocompleteGroups(found)
      : mobileToSearchCasesAutocompleteGroups(found, scope);
  const lost = lostBeside(tags);
  return reduceToValidAutocomplete(groups, tags).filter(({ name }) => !lost.includes(name));
}

/**
 * Beside a road, the backend takes a zip code or a city for its town, and beside a neighbourhood a municipality. Whoever
 * chose both would only get the homes of one.
 */
function lostBeside(tags: readonly SearchTag[]): readonly string[] {
  const isChosen = (...kinds: string[]) => tags.some(({ groupName }) => kinds.includes(groupName));
  const besideRoads = isChosen('vej') ? ['Postnummer', 'By'] : isChosen('postnummer', 'by') ? ['Vej'] : [];
  const besidePlaces = isChosen('sted') ? ['Kommune'] : isChosen('kommune') ? ['Sted'] : [];
  return [...besideRoads, ...besidePlaces];
}

/** The page of a suggested address, if it has one. */
export function toAddressRoute(
  groups: readonly AutocompleteGroup[],
  scope: SearchFiltersScope,
  address: string,
): NavigateArguments | undefined {
  const id = reduceAutocomplete(groups, ADDRESS_GROUP, address)[0]?.items[0]?.resultUrl;
  if (!id) return undefined;
  if (scope === 'sold') return ['PresentationSoldAddress', { addressID: id }];
  if (scope === 'rent') return ['PresentationRentalAddress', { caseID: id }];
  return ['PresentationOnMarketAddress', { caseID: id }];
}
