/*
 * Says which kinds of suggestions each search shows under which Danish label. The order of the
 * keys carries meaning, as it sets the order of the groups, so sorting them would change what the
 * visitor sees.
 */
import type { LocationSearchResult } from '@/api-client/records/location';

/** The lists of an answer that are shown, in the order of their groups and with their labels. */
export type AutocompleteGroupLabels = { readonly [list in keyof LocationSearchResult]: string };

export const searchCasesAutocompleteGroups: AutocompleteGroupLabels = {
  provinces: 'Landsdel',
  municipalities: 'Kommune',
  cities: 'By',
  places: 'Sted',
  customAreas: 'Område',
  roads: 'Vej',
  zipCodes: 'Postnummer',
  addresses: 'Adresse',
};

/**
 * "Sted" labels `additionalCityNames` here, not `places` as in the search for cases.
 */
export const searchAddressAutocompleteGroups: AutocompleteGroupLabels = {
  provinces: 'Landsdel',
  municipalities: 'Kommune',
  cities: 'By',
  additionalCityNames: 'Sted',
  customAreas: 'Område',
  roads: 'Vej',
  zipCodes: 'Postnummer',
  addresses: 'Adresse',
};

export const searchCasePreviewsAutocompleteGroups: AutocompleteGroupLabels = {
  provinces: 'Landsdel',
  municipalities: 'Kommune',
  cities: 'By',
  zipCodes: 'Postnummer',
};

/**
 * Custom areas come first here, and single addresses are not offered.
 */
export const searchFarmCasesAutocompleteGroups: AutocompleteGroupLabels = {
  customAreas: 'Område',
  provinces: 'Landsdel',
  municipalities: 'Kommune',
  cities: 'By',
  zipCodes: 'Postnummer',
  roads: 'Vej',
  places: 'Sted',
};
