import { SearchScope } from '@/api-client/enums';
import type { Members } from '@/api-client/operations/query-parameters';
import type {
  PolygonFilter,
  RadiusFilter,
  SearchFilters,
  SearchFiltersScope,
  ZipCodeFilter,
} from '@/domain/search/search-filters';
import { toList } from '@/domain/search/to-list';
import type { SavedSearchQuery, UserSearch } from '@/domain/search/user-search';
import { toURLSafe } from '@/domain/shared-formatters/to-url-safe';
import { rentLimits } from '@/domain/shared-utils/rent-limits';
import { fromRoadPairs, toRoadPairs } from '@/domain/shared-utils/road-pairs';
import { PLAIN_FIELDS } from '@/domain/shared-utils/search-filters-to-search-query';

/**
 * The filters of a recent or saved search. Those that it does not set are there without a value, so that
 * they clear the present ones when the result is laid over these.
 */
export function userSearchToSearchFilters(search?: Partial<UserSearch> | null): Partial<SearchFilters> {
  const query = search?.query;
  if (!query) return {};
  return {
    scope: (query.scope && SCOPES[query.scope]) ?? 'on_market',
    customAreas: toNamed(query.customAreas),
    provinces: toList(query.provinces),
    municipalities: toNamed(query.municipalities),
    cities: toNamed(query.cities),
    ...toZipCodesAndRoads(query),
    places: toList(query.placeNames).map((name) => ({ name, slug: toURLSafe(name) })),
    addressTypes: query.addressTypes && toList(query.addressTypes),
    energyLabels: query.energyLabels && toList(query.energyLabels),
    ...Object.fromEntries(PLAIN_FIELDS.map((field) => [field, query[field]])),
    ...rentLimits(query),
    radius: toRadius(query),
    polygon: toPolygon(query),
    sortAscending: query.sortAscending,
    sortBy: query.sortBy,
  };
}

const SCOPES: { [scope in SearchScope]?: SearchFiltersScope } = {
  [SearchScope.OnMarket]: 'on_market',
  [SearchScope.Sold]: 'sold',
  [SearchScope.Rent]: 'rent',
};

function toZipCodesAndRoads(query: SavedSearchQuery): Pick<SearchFilters, 'zipCodes' | 'roads'> {
  const zipCodes = toList(query.zipCodes).map(toZipCode);
  const roads = toList(query.roads);
  if (roads.length === 0 || zipCodes.length > 0) {
    // Gives each road its zip code again, which the query holds once for all of them.
    const { pairs, otherZipCodes } = toRoadPairs({ roads, zipCodes });
    return fromRoadPairs(pairs, otherZipCodes);
  }
  // A road and its zip code may stand in one text, as "Strandvejen, 2900 Hellerup", and a zip code by itself after them.
  const isZipCode = (text: string) => /^\d{4} [^,]*$/.test(text);
  const pairs = roads
    .filter((text) => !isZipCode(text))
    .map((text) => {
      const parts = text.split(', ');
      return { road: parts.slice(0, -1).join(', '), zipCode: toZipCode(parts.at(-1) ?? '') };
    });
  return fromRoadPairs(pairs, roads.filter(isZipCode).map(toZipCode));
}

function toZipCode(entry: string | ZipCodeFilter): ZipCodeFilter {
  if (typeof entry !== 'string') return entry;
  const [code = '', ...name] = entry.split(' ');
  if (/^\d{4}$/.test(code)) return { name: name.join(' '), zipCode: Number(code) };
  return { name: entry };
}

function toRadius({ radius }: SavedSearchQuery): RadiusFilter | undefined {
  const [longitude, latitude] = toList(radius?.center);
  if (!radius || longitude === undefined || latitude === undefined) return undefined;
  return { radius: radius.radius, centerPoint: { longitude, latitude } };
}

function toPolygon({ polygon }: SavedSearchQuery): PolygonFilter | undefined {
  return (
    polygon && {
      ...polygon,
      features: polygon.features.map((feature) => ({
        ...feature,
        geometry: {
          ...feature.geometry,
          coordinates: toList(feature.geometry.coordinates) as [longitude: number, latitude: number],
        },
        properties: null,
      })),
    }
  );
}

function toNamed(names?: Members<string>) {
  return toList(names).map((name) => ({ name }));
}
