import { PLAIN_FILTERS } from '@/domain/search/filter-table';
import type { NamedLocation, SearchFilters } from '@/domain/search/search-filters';
import { polygonToQueryParam } from '@/domain/shared-utils/polygon-to-query-param';
import { radiusToQueryParam } from '@/domain/shared-utils/radius-to-query-param';
import { withTownsByName, zipCodeText } from './zip-code-text';

/**
 * Tells the tile server which homes to draw. The parameters stand in the order in which the filters
 * were first set, since the finished text is also the tile's key in every cache on the way.
 */
export function buildTileServerQuery(search: Partial<SearchFilters>): string {
  const filters = withTownsByName(search);
  return Object.entries(filters)
    .filter(([, value]) => value !== undefined && value !== null && !isEmptyList(value))
    .flatMap(([field, value]) => toParameters(field, value, filters))
    .join('&');
}

function isEmptyList(value: unknown): boolean {
  return Array.isArray(value) && value.length === 0;
}

function toParameters(field: string, value: unknown, filters: Partial<SearchFilters>): string[] {
  const name = PLAIN_PARAMETERS.get(field);
  if (name) return [`${name}=${value}`];
  const parameter = PARAMETERS.get(field);
  return parameter ? parameter.values(filters).map((text) => `${parameter.name}=${text}`) : [];
}

type Parameter = { name: string; values: (filters: Partial<SearchFilters>) => unknown[] };

const PARAMETERS = new Map<string, Parameter>([
  ['municipalities', { name: 'municipalities', values: ({ municipalities }) => toNames(municipalities) }],
  ['customAreas', { name: 'customAreas', values: ({ customAreas }) => toNames(customAreas) }],
  ['cities', { name: 'cities', values: ({ cities }) => toNames(cities) }],
  ['places', { name: 'placeNames', values: ({ places }) => toNames(places) }],
  ['zipCodes', { name: 'zipCodes', values: toZipCodes }],
  ['roads', { name: 'roads', values: toRoads }],
  [
    'energyLabels',
    { name: 'energyLabels', values: ({ energyLabels }) => [energyLabels?.join(',').toUpperCase()] },
  ],
  ['radius', { name: 'radius', values: ({ radius }) => [radiusToQueryParam(radius)] }],
  ['polygon', { name: 'polygon', values: ({ polygon }) => [polygonToQueryParam(polygon)] }],
]);

function toNames(locations: NamedLocation[] = []): string[] {
  return locations.map(({ name }) => name);
}

/** Beside roads, the zip codes only say where these lie. */
function toZipCodes({ zipCodes = [], roads }: Partial<SearchFilters>): number[] {
  return roads?.length ? [] : zipCodes.flatMap(({ zipCode }) => zipCode || []);
}

function toRoads({ zipCodes, roads = [] }: Partial<SearchFilters>): string[] {
  if (!zipCodes?.length) return roads;
  return zipCodes.flatMap((zipCode, position) => {
    const road = roads[position];
    return road ? [encodeURIComponent(`${road}, ${zipCodeText(zipCode)}`)] : [];
  });
}

/** What goes to the tile server as it is, and under which name. */
const PLAIN_PARAMETERS: ReadonlyMap<string, string> = new Map([
  ...PLAIN_FILTERS.filter(([, { sentTo }]) => sentTo.includes('tiles')).map(
    ([field, { sentAs = field }]) => [field, sentAs] as const,
  ),
  ...['latestRegistrationType', 'registrationTypes', 'addressTypes', 'freeText', 'filterPriceDrop'].map(
    (field) => [field, field] as const,
  ),
]);
