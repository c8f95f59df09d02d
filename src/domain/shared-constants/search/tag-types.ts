/** The web addresses' words for the kinds of places, and back again. */
export const LOCATION_TYPES_MAP = {
  landsdel: 'provinces',
  kommune: 'municipalities',
  by: 'cities',
  vej: 'roads',
  sted: 'places',
  postnummer: 'zipCodes',
  omraade: 'customAreas',
  provinces: 'landsdel',
  municipalities: 'kommune',
  cities: 'by',
  roads: 'vej',
  places: 'sted',
  zipCodes: 'postnummer',
  customAreas: 'omraade',
} as const;

/** The same for everything that shows as a tag, so also for areas on the map. */
export const TAG_TYPES_MAP = {
  ...LOCATION_TYPES_MAP,
  radius: 'radius',
  polygon: 'polygon',
  travelTime: 'rejsetid',
  rejsetid: 'travelTime',
} as const;
