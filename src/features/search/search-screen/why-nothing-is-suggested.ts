import type { LocationSearchResult } from '@/api-client/records/location';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { toURLSafe } from '@/domain/shared-formatters/to-url-safe';
import { isChosenPlace } from '@/domain/shared-utils/reduce-to-valid-autocomplete';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { ADDRESS_GROUP, toSuggestionGroups } from './suggestion-groups';

/** Behind the name of a road. A postal code has four digits. */
const HOUSE_NUMBER = /\p{L}[ ,]+\d{1,3}(?!\d)/u;

const OTHER_KINDS: Partial<Record<SearchFiltersScope, string>> = {
  on_market: '“Til leje” eller “Solgte”',
  rent: '“Til salg” eller “Solgte”',
  sold: '“Til salg” eller “Til leje”',
};

/** With what to do about it. */
export function whyNothingIsSuggested(
  found: LocationSearchResult | undefined,
  scope: SearchFiltersScope,
  tags: readonly SearchTag[],
  query: string,
): string {
  if (scope === 'preview')
    return 'Vælg først, om du søger boliger til salg, lejeboliger eller solgte boliger.';
  const reason = whyNoPlaceIsSuggested(found, scope, tags, query);
  if (reason) return reason;
  const others = OTHER_KINDS[scope];
  return others && HOUSE_NUMBER.test(query)
    ? `Tjek adressen. Boligen kan også stå under ${others}.`
    : 'Tjek stavemåden, eller søg på et postnummer eller en kommune.';
}

/** Places were found, but don't go with the chosen ones. */
export function whyNoPlaceIsSuggested(
  found: LocationSearchResult | undefined,
  scope: SearchFiltersScope,
  tags: readonly SearchTag[],
  query: string,
): string | undefined {
  const places = toSuggestionGroups(found, scope, []).filter(({ name }) => name !== ADDRESS_GROUP);
  if (tags.length === 0 || places.length === 0) return undefined;
  // A neighbourhood is also found by the name of its municipality.
  const isMeant = (name: string, value: string) =>
    name !== 'Sted' || toURLSafe(value).startsWith(toURLSafe(query));
  const isChosen = places.some(({ name, items }) =>
    items.some(({ value }) => isChosenPlace(tags, name, value) && isMeant(name, value)),
  );
  return isChosen
    ? 'Stedet er allerede valgt.'
    : 'Du kan kun tilføje steder af samme slags som dem, du har valgt.';
}
