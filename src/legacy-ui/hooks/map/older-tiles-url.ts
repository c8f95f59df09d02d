import type { NamedLocation, SearchFilters } from '@/domain/search/search-filters';
import { polygonToQueryParam } from '@/domain/shared-utils/polygon-to-query-param';
import { radiusToQueryParam } from '@/domain/shared-utils/radius-to-query-param';
import { toRoadPairs } from '@/domain/shared-utils/road-pairs';
import { zipCodeText } from '@/domain/shared-utils/zip-code-text';
import { settings } from '@/settings';
import { SearchType } from '../../utils/search-type';

type Filters = Partial<SearchFilters>;

/** Tiles with all homes of a search, as the older map asks for them. The map fills in {x}, {y} and {z}. */
export function olderTilesUrl(searchType?: string, filters?: Filters): string {
  const path = searchType === SearchType.onMarket ? '' : '/addresses';
  const base = `${settings.tileOrigin}${path}/tile?c=1&z={z}&tileX={x}&tileY={y}`;
  return filters ? `${base}&${encodeURI(toQuery(filters))}` : base;
}

function toQuery(filters: Filters): string {
  return Object.entries(filters)
    .filter(([, value]) => value !== undefined && !(Array.isArray(value) && value.length === 0))
    .flatMap(([field, value]) => PARAMETERS.get(field)?.(filters) ?? `${field}=${value}`)
    .filter(Boolean)
    .join('&');
}

const PARAMETERS = new Map<string, (filters: Filters) => (string | undefined)[]>([
  ['municipalities', ({ municipalities }) => toNames(municipalities).map(parameter('municipalities'))],
  ['cities', ({ cities }) => toNames(cities).map(parameter('cities'))],
  ['places', ({ places }) => toNames(places).map(parameter('placeNames'))],
  [
    // Beside roads, the zip codes only say where these lie.
    'zipCodes',
    ({ zipCodes = [], roads }) =>
      roads?.length ? [] : zipCodes.map(({ zipCode }) => String(zipCode)).map(parameter('zipCodes')),
  ],
  ['roads', (filters) => toRoads(filters).map(parameter('roads'))],
  ['energyLabels', ({ energyLabels }) => ifGiven('energyLabels', energyLabels?.join(',').toUpperCase())],
  ['radius', ({ radius }) => ifGiven('radius', radiusToQueryParam(radius))],
  ['polygon', ({ polygon }) => ifGiven('polygon', polygonToQueryParam(polygon))],
]);

function toRoads(filters: Filters): string[] {
  return toRoadPairs(filters).pairs.map(({ road, zipCode }) =>
    zipCode ? encodeURIComponent(`${road}, ${zipCodeText(zipCode)}`) : road,
  );
}

function toNames(places: NamedLocation[] = []): string[] {
  return places.map(({ name }) => name);
}

function parameter(name: string) {
  return (value: string) => `${name}=${value}`;
}

function ifGiven(name: string, value: string | undefined): string[] {
  return value ? [parameter(name)(value)] : [];
}
