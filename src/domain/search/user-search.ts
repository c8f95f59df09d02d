import type { AddressType, EnergyLabel, SearchScope } from '@/api-client/enums';
import type { Members } from '@/api-client/operations/query-parameters';
import type { SearchBound, SearchFlag } from './filter-table';

export type SavedSearchPolygon = {
  type: 'FeatureCollection';
  features: {
    type: 'Feature';
    geometry: { type: 'Point'; coordinates: Members<number> };
    properties?: unknown;
  }[];
};

/**
 * A search in the backend's form, inside a recent or saved search. It holds sets where the app made it, and lists where
 * the backend sent it.
 */
export type SavedSearchQuery = {
  /** An answer of the backend may leave it out. */
  scope?: SearchScope;
  addressTypes?: Members<AddressType>;
  energyLabels?: Members<EnergyLabel>;
  provinces?: Members<string>;
  municipalities?: Members<string>;
  cities?: Members<string>;
  /** Code and name, as "8000 Aarhus C". */
  zipCodes?: Members<string>;
  roads?: Members<string>;
  placeNames?: Members<string>;
  customAreas?: Members<string>;
  text?: string;
  /** The centre holds longitude and latitude. */
  radius?: { radius: number; center: Members<number> };
  polygon?: SavedSearchPolygon;
  sortBy?: string;
  sortAscending?: boolean;
} & { [bound in SearchBound]?: number } & { [flag in SearchFlag]?: boolean };

/** One recent or saved search. Fields of the backend that the app does not name stay as received. */
export type UserSearch = {
  searchID: string;
  query: SavedSearchQuery;
  metadata: { name: string; subscribe?: { email: boolean; pushNotification: boolean } };
  isSaved?: boolean;
  createdAt?: string;
  /** A date where the app set it, a text where the backend did. */
  updatedAt?: Date | string;
};
