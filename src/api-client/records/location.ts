/** Suggestions for a typed text, by kind of place. A group may be absent or empty. */
export type LocationSearchResult = {
  /** With the id of the case or of the address, whichever was searched. */
  addresses?: { name: string; caseID?: string; addressID?: string }[];
  provinces?: LocationHit[];
  municipalities?: LocationHit[];
  cities?: LocationHit[];
  places?: LocationHitInMunicipality[];
  additionalCityNames?: LocationHitInMunicipality[];
  customAreas?: LocationHit[];
  roads?: LocationHit[];
  zipCodes?: LocationHit[];
};

export type LocationHit = {
  name: string;
  /** Number of homes there. */
  count?: number;
  slug?: string;
};

export type LocationHitInMunicipality = LocationHit & { municipality?: string };

/** Smallest longitude, smallest latitude, largest longitude, largest latitude. */
export type Bbox = [west: number, south: number, east: number, north: number];

export type ZipCode = {
  zipCode: number;
  name: string;
  /** Shared by zip codes that form one district. */
  group?: string;
};

export type ZipCodeRoad = {
  name: string;
  [field: string]: unknown;
};

export type Province = {
  provinceCode: string | number;
  name?: string;
  [field: string]: unknown;
};

export type CustomArea = {
  customAreaID: string | number;
  name?: string;
  [field: string]: unknown;
};
