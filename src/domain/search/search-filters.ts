import type { AddressType, EnergyLabel, RegistrationType } from '@/api-client/enums';
import type { SearchBound, SearchFlag } from './filter-table';

/** The app's own scopes come first; the web site uses the last three. */
export type SearchFiltersScope = 'on_market' | 'sold' | 'rent' | 'preview' | 'farm' | 'all' | 'foreclosure';
export type MobileSearchScope = 'on_market' | 'sold' | 'rent' | 'preview';

export type NamedLocation = { name: string };
/** A saved search may know the name alone. */
export type ZipCodeFilter = { zipCode?: number; name: string; group?: string };
type PlaceFilter = { name: string; slug?: string };

/** West, south, east and north, in degrees. */
export type BoundingBox = [number, number, number, number];

export type RadiusFilter = {
  /** In metres. */
  radius: number;
  centerPoint: { latitude: number; longitude: number };
};

type PolygonPoint = {
  type: 'Feature';
  geometry: { type: 'Point'; coordinates: [longitude: number, latitude: number] };
  properties: { de: 'polygon' } | null;
};

export type PolygonFilter = { type: 'FeatureCollection'; features: PolygonPoint[] };

/** Road i lies in zip code i: the order of both lists matters. */
export type SearchLocationsFilters = {
  provinces: string[];
  municipalities: NamedLocation[];
  cities: NamedLocation[];
  zipCodes: ZipCodeFilter[];
  roads: string[];
  places: PlaceFilter[];
  customAreas: NamedLocation[];
};

/**
 * One search. The order in which its fields were first set decides the order of tags, of the tile
 * address and of the cache key: lay changes over the old record, never rebuild or sort it.
 */
export type SearchFilters = SearchLocationsFilters & {
  scope: SearchFiltersScope;
  view: 'list' | 'map' | 'gallery';
  perPage: number;
  page?: number | null;
  sortBy: string;
  sortAscending: boolean;
  radius?: RadiusFilter | null;
  polygon?: PolygonFilter | null;
  travelTime?: Record<string, unknown> | null;
  addressTypes: AddressType[];
  energyLabels?: EnergyLabel[] | null;
  registrationTypes?: RegistrationType[] | null;
  latestRegistrationType?: RegistrationType | null;
  text?: string | null;
  /** Longitude and latitude. */
  sortByDistanceCenter?: [number, number] | null;
  realtorID?: string | null;
} & { [bound in SearchBound]?: number | null } & { [flag in SearchFlag]?: boolean | null };
