import type { AddressType } from '@/api-client/enums';
import type { LocationHitInMunicipality, LocationSearchResult } from '@/api-client/records/location';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import {
  type AutocompleteGroupLabels,
  searchAddressAutocompleteGroups,
  searchCasesAutocompleteGroups,
} from '@/domain/shared-constants/search/autocomplete-groups';

export type AutocompleteGroup = { name: string; items: AutocompleteItem[] };

export type AutocompleteItem = {
  /** Shown, and matched against the chosen tags. */
  value: string;
  /** Of an address: the id of its case or of itself. */
  resultUrl?: string;
  /** Number of homes there. */
  count?: number;
  slug?: string;
};

export type ToAddressGroup = (addresses: {
  scope: SearchFiltersScope;
  groupName: string;
  addresses: NonNullable<LocationSearchResult['addresses']>;
}) => AutocompleteGroup;

export type ToPlaceGroup = (places: {
  addressTypes: readonly AddressType[];
  scope: SearchFiltersScope;
  groupKey: PlaceList;
  groupName: string;
  entities: LocationHitInMunicipality[];
  withResultUrl: boolean;
}) => AutocompleteGroup;

type PlaceList = Exclude<keyof LocationSearchResult, 'addresses'>;

type Options = {
  addressTypes?: readonly AddressType[];
  scope?: SearchFiltersScope;
  withResultUrl?: boolean;
  labels?: AutocompleteGroupLabels;
  toAddressGroup: ToAddressGroup;
  toPlaceGroup: ToPlaceGroup;
};

/** The suggestions of an answer in labelled groups; the app and the web site each build their own groups. */
export function toSearchAutocompleteGroups(
  answer: LocationSearchResult,
  {
    addressTypes = [],
    scope = 'on_market',
    withResultUrl = true,
    labels = searchCasesAutocompleteGroups,
    toAddressGroup,
    toPlaceGroup,
  }: Options,
): AutocompleteGroup[] {
  return Object.entries(labels).flatMap(([list, groupName]) => {
    if (list === 'addresses') {
      const addresses = withNames(answer[list]);
      return addresses.length > 0 ? toAddressGroup({ scope, groupName, addresses }) : [];
    }
    if (!isPlaceList(list)) throw new Error(`Unknown search autocomplete group "${list}"!`);
    const entities = withNames(answer[list]);
    return entities.length > 0
      ? toPlaceGroup({ addressTypes, scope, groupKey: list, groupName, entities, withResultUrl })
      : [];
  });
}

/** The others can be neither shown nor compared with the chosen tags. */
function withNames<Hit extends { name: string }>(hits: readonly Hit[] = []): Hit[] {
  return hits.filter(({ name }) => name);
}

export function toSearchCasesAutocompleteGroups(
  answer: LocationSearchResult,
  addressTypes: readonly AddressType[],
  toAddressGroup: ToAddressGroup,
  toPlaceGroup: ToPlaceGroup,
): AutocompleteGroup[] {
  return toSearchAutocompleteGroups(answer, { addressTypes, toAddressGroup, toPlaceGroup });
}

export function toSearchRentalsAutocompleteGroups(
  answer: LocationSearchResult,
  addressTypes: readonly AddressType[],
  toAddressGroup: ToAddressGroup,
  toPlaceGroup: ToPlaceGroup,
): AutocompleteGroup[] {
  return toSearchAutocompleteGroups(answer, { addressTypes, scope: 'rent', toAddressGroup, toPlaceGroup });
}

export function toSearchSoldAddressesAutocompleteGroups(
  answer: LocationSearchResult,
  addressTypes: readonly AddressType[],
  toAddressGroup: ToAddressGroup,
  toPlaceGroup: ToPlaceGroup,
): AutocompleteGroup[] {
  const labels = searchAddressAutocompleteGroups;
  return toSearchAutocompleteGroups(answer, {
    addressTypes,
    scope: 'sold',
    labels,
    toAddressGroup,
    toPlaceGroup,
  });
}

const PLACE_LISTS: readonly PlaceList[] = [
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'roads',
  'places',
  'additionalCityNames',
  'customAreas',
];

function isPlaceList(list: string): list is PlaceList {
  return PLACE_LISTS.some((known) => known === list);
}
