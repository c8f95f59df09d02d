import type { SearchFilters } from '@/domain/search/search-filters';

type Fields = readonly (keyof SearchFilters)[];

const DETAILS: Record<string, Fields> = {
  rooms: ['numberOfRoomsMin', 'numberOfRoomsMax'],
  sqm: ['lotAreaMin', 'lotAreaMax'],
  elabel: ['energyLabels'],
  byear: ['yearBuiltFrom', 'yearBuiltTo'],
  idle: ['timeOnMarketMin', 'timeOnMarketMax'],
  floor: ['floorMin', 'floorMax'],
  level: ['levelsMin', 'levelsMax'],
  projsale: ['preSale'],
};

const RENT_AND_SOLD: Record<string, Fields> = {
  rent: ['rentMin', 'rentMax'],
  deposit: ['depositMin', 'depositMax'],
  salesPeriod: ['yearSoldFrom', 'yearSoldTo'],
  salesType: ['registrationTypes'],
};

const PRICE_AND_SIZE: Record<string, Fields> = {
  price: ['priceMin', 'priceMax'],
  size: ['areaMin', 'areaMax'],
};

/** Which kinds of filters are in use, as in "price:true|size:false". */
export function summarizeFilters(filters?: Partial<SearchFilters>) {
  const summarize = (kinds: Record<string, Fields>) =>
    filters
      ? Object.entries(kinds)
          .map(([kind, fields]) => `${kind}:${fields.some((field) => isSet(filters[field]))}`)
          .join('|')
      : '';
  return {
    searchFilterDetails: summarize(DETAILS),
    searchFilterRentAndSold: summarize(RENT_AND_SOLD),
    searchFilterPriceAndSize: summarize(PRICE_AND_SIZE),
  };
}

/** A bound of 0 was set by someone. */
function isSet(value: unknown): boolean {
  if (Array.isArray(value)) return value.length > 0;
  return value === 0 || Boolean(value);
}
