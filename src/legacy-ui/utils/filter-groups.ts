/** The filters that hold lists of places or types. */
export const FILTER_GROUPS = [
  'addressTypes',
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'roads',
  'placeNames',
  'places',
  'additionalCityNames',
  'customAreas',
] as const;

/**
 * Has no entry for `addressTypes`, `placeNames` or `additionalCityNames`, so a lookup may give
 * undefined. `addresses` is named here without being in `FILTER_GROUPS`.
 */
export const FILTER_GROUPS_TRANSLATIONS: Readonly<Record<string, string>> = {
  provinces: 'Landsdel',
  municipalities: 'Kommune',
  cities: 'By',
  zipCodes: 'Postnummer',
  places: 'Sted',
  customAreas: 'Område',
  roads: 'Vej',
  addresses: 'Adresse',
};
