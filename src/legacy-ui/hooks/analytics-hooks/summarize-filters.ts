/*
 * Sums up the filters for analytics as three strings of kinds, each marked true or false. The
 * tables tie the name of a kind to the filter fields behind it, and one set field is enough to
 * make the kind true.
 */
import { FILTER_GROUPS } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import { isFilterSet } from '@/domain/shared-utils/calc-active-filters-count';

type Fields = readonly (keyof SearchFilters)[];

/**
 * The keys and their order go into the text as they stand, so renaming or moving one changes what
 * is sent.
 */
const DETAILS: Record<string, Fields> = {
  rooms: FILTER_GROUPS.rooms,
  sqm: FILTER_GROUPS.lotArea,
  elabel: ['energyLabels'],
  byear: FILTER_GROUPS.yearBuilt,
  idle: FILTER_GROUPS.timeOnMarket,
  floor: FILTER_GROUPS.floor,
  level: FILTER_GROUPS.levels,
  projsale: FILTER_GROUPS.preSale,
};

const RENT_AND_SOLD: Record<string, Fields> = {
  rent: FILTER_GROUPS.rent,
  deposit: FILTER_GROUPS.deposit,
  salesPeriod: FILTER_GROUPS.yearSold,
  salesType: ['registrationTypes'],
};

const PRICE_AND_SIZE: Record<string, Fields> = {
  price: FILTER_GROUPS.price,
  size: FILTER_GROUPS.area,
};

/** Which kinds of filters are in use, as in "price:true|size:false". */
export function summarizeFilters(filters?: Partial<SearchFilters>) {
  // Without filters the summary is an empty string, while an empty object still lists its kinds.
  // An areaMax of 120 alone gives "price:false|size:true".
  const summarize = (kinds: Record<string, Fields>) =>
    filters
      ? Object.entries(kinds)
          .map(([kind, fields]) => `${kind}:${fields.some((field) => isFilterSet(filters[field]))}`)
          .join('|')
      : '';
  return {
    searchFilterDetails: summarize(DETAILS),
    searchFilterRentAndSold: summarize(RENT_AND_SOLD),
    searchFilterPriceAndSize: summarize(PRICE_AND_SIZE),
  };
}
