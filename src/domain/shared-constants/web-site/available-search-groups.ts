/** The kinds of places that a search can be narrowed to by a suggestion. */
export const AVAILABLE_SEARCH_GROUPS = [
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'places',
  'placeNames',
  'roads',
  'customAreas',
] as const;
