import { PLAIN_FILTERS } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import { includeHobbyFarm } from '@/domain/shared-constants/address-types/address-type-lists';
import { polygonToQueryParam } from '@/domain/shared-utils/polygon-to-query-param';
import { radiusToQueryParam } from '@/domain/shared-utils/radius-to-query-param';
import { toSearchGeoLocationsRequest } from './to-search-geo-locations-request';
import { withTownsByName } from './zip-code-text';

/**
 * Tells the tile server which homes to draw: those that the search finds. The parameters stand in the order in which
 * the filters were first set, since the finished text is also the tile's key in every cache on the way.
 */
export function buildTileServerQuery(
  search: Partial<SearchFilters>,
  writeValue: (value: string) => string = String,
): string {
  const filters = withTownsByName(search);
  const values: Values = { ...filters, ...toValues(filters) };
  return Object.keys(filters)
    .flatMap((field) => {
      const name = nameOf(field, filters);
      return name ? toTexts(values[field]).map((value) => `${name}=${writeValue(value)}`) : [];
    })
    .join('&');
}

type Values = { [field in keyof SearchFilters]?: unknown } & { [field: string]: unknown };

/** Of the filters that don't go out as they are. Each member of a set is a parameter of its own. */
function toValues(filters: Partial<SearchFilters>): Values {
  const { addressTypes = [], energyLabels, radius, polygon } = filters;
  const { roads, placeNames, ...places } = toSearchGeoLocationsRequest(filters);
  return {
    ...places,
    roads: new Set(Array.from(roads ?? [], writeRoad)),
    places: placeNames,
    addressTypes: [...new Set(includeHobbyFarm(addressTypes))],
    energyLabels: energyLabels?.join().toUpperCase(),
    radius: radiusToQueryParam(radius),
    polygon: polygonToQueryParam(polygon),
  };
}

/** With its town it is encoded here already, and a second time with the whole address, as the tile server expects. */
function writeRoad(road: string) {
  return road.includes(',') ? encodeURIComponent(road) : road;
}

function toTexts(value: unknown): string[] {
  const values = value instanceof Set ? [...value] : [value ?? ''];
  return values.map(String).filter(Boolean);
}

function nameOf(field: string, { scope }: Partial<SearchFilters>) {
  return field === 'places' && scope === 'sold' ? 'additionalCityNames' : NAMES.get(field);
}

const SENT_BY_THEIR_NAME = [
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'roads',
  'customAreas',
  'addressTypes',
  'energyLabels',
  'registrationTypes',
  'latestRegistrationType',
  'radius',
  'polygon',
] as const satisfies (keyof SearchFilters)[];

const NAMES: ReadonlyMap<string, string> = new Map([
  ...PLAIN_FILTERS.filter(([, { sentTo }]) => sentTo.includes('tiles')).map(
    ([field, { sentAs = field }]) => [field, sentAs] as const,
  ),
  ...SENT_BY_THEIR_NAME.map((field) => [field, field] as const),
  ['places', 'placeNames'],
  ['text', 'freeText'],
]);
