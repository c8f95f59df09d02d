import { SearchQuerySortBy, SearchScope } from '@/api-client/enums';
import { filtersWith } from '@/domain/search/filter-table';
import type {
  NamedLocation,
  PolygonFilter,
  RadiusFilter,
  SearchFilters,
  SearchFiltersScope,
} from '@/domain/search/search-filters';
import type { SavedSearchPolygon, SavedSearchQuery } from '@/domain/search/user-search';
import {
  DEFAULT_SEARCH_CASES_SORT_BY,
  DEFAULT_SEARCH_RENTALS_SORT_BY,
  DEFAULT_SEARCH_SOLD_ADDRESSES_SORT_BY,
} from '@/domain/shared-constants/sort-by';
import { toRoadPairs } from './road-pairs';
import { zipCodeText } from './zip-code-text';

/** The backend's form of a search inside a recent or saved search. */
export function searchFiltersToSearchQuery(filters: Partial<SearchFilters>): SavedSearchQuery {
  return {
    scope: (filters.scope && SCOPES[filters.scope]) ?? SearchScope.OnMarket,
    // No kinds of home chosen is an empty set; no places chosen is no set at all.
    addressTypes: filters.addressTypes ? new Set(filters.addressTypes) : undefined,
    energyLabels: filters.energyLabels ? new Set(filters.energyLabels) : undefined,
    ...copyOfPlainFields(filters),
    provinces: toPlaces(filters.provinces),
    customAreas: toPlaces(filters.customAreas?.map(nameOf)),
    municipalities: toPlaces(filters.municipalities?.map(nameOf)),
    cities: toPlaces(filters.cities?.map(nameOf)),
    ...toZipCodesAndRoads(filters),
    placeNames: toPlaces(filters.places?.map(nameOf)),
    radius: filters.radius ? toRadius(filters.radius) : undefined,
    polygon: filters.polygon ? toPolygon(filters.polygon) : undefined,
    sortAscending: filters.sortAscending,
    sortBy: filters.sortBy || defaultSortBy(filters.scope),
  };
}

const SCOPES: { [scope in SearchFiltersScope]?: SearchScope } = {
  on_market: SearchScope.OnMarket,
  sold: SearchScope.Sold,
  rent: SearchScope.Rent,
};

export const PLAIN_FIELDS = [...filtersWith('isSaved'), 'text'] as const;

function copyOfPlainFields(
  filters: Partial<SearchFilters>,
): Pick<SavedSearchQuery, (typeof PLAIN_FIELDS)[number]> {
  return Object.fromEntries(PLAIN_FIELDS.map((field) => [field, filters[field] ?? undefined]));
}

function toPlaces(names?: readonly string[]): Set<string> | undefined {
  return names?.length ? new Set(names) : undefined;
}

/**
 * Whoever reads a search takes road i to lie in zip code i, but a set holds a zip code once. Where that would move a
 * road to another town, each road names its own, as the backend writes it too; the other zip codes follow without one.
 */
function toZipCodesAndRoads(filters: Partial<SearchFilters>): Pick<SavedSearchQuery, 'zipCodes' | 'roads'> {
  const { pairs, otherZipCodes } = toRoadPairs(filters);
  const zipCodes = toPlaces(filters.zipCodes?.map(zipCodeText));
  const kept = [...(zipCodes ?? [])];
  const roads = toPlaces(filters.roads);
  // A set also holds a road name once, though many towns have a road of that name.
  const isEachRoadAtHome =
    (roads?.size ?? 0) === pairs.length &&
    pairs.every(
      ({ zipCode }, position) => !zipCode || zipCodeText(zipCode) === (kept[position] ?? kept.at(-1)),
    );
  if (isEachRoadAtHome) return { zipCodes, roads };
  const roadsAtHome = pairs.map(({ road, zipCode }) => (zipCode ? `${road}, ${zipCodeText(zipCode)}` : road));
  return { zipCodes: undefined, roads: toPlaces([...roadsAtHome, ...otherZipCodes.map(zipCodeText)]) };
}

function nameOf({ name }: NamedLocation) {
  return name;
}

function toRadius({ radius, centerPoint }: RadiusFilter): SavedSearchQuery['radius'] {
  return { radius, center: new Set([centerPoint.longitude, centerPoint.latitude]) };
}

function toPolygon({ features }: PolygonFilter): SavedSearchPolygon {
  return {
    type: 'FeatureCollection',
    features: features.map(({ geometry }) => ({
      type: 'Feature',
      geometry: { type: 'Point', coordinates: new Set(geometry.coordinates) },
    })),
  };
}

function defaultSortBy(scope?: SearchFiltersScope): string {
  return (scope && DEFAULT_SORT_BY[scope]) ?? SearchQuerySortBy.TimeOnMarket;
}

const DEFAULT_SORT_BY: { [scope in SearchFiltersScope]?: string } = {
  on_market: DEFAULT_SEARCH_CASES_SORT_BY,
  sold: DEFAULT_SEARCH_SOLD_ADDRESSES_SORT_BY,
  rent: DEFAULT_SEARCH_RENTALS_SORT_BY,
};
