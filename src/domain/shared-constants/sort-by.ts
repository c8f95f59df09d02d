/*
 * Gathers the sort keys of the searches and the default for each that has one. The keys for cases,
 * previews and rentals are passed on from the API's enums, while those for sold addresses and
 * addresses are defined here.
 */
import { SearchCasesSortBy, SearchPreviewsSortBy, SearchRentalsSortBy } from '@/api-client/enums';

export { SearchCasesSortBy, SearchPreviewsSortBy, SearchRentalsSortBy };

/**
 * `Price` means the sold price here; in `SearchAddressesSortBy` the same name stands for "price",
 * and `SoldPrice` is a key of its own.
 */
export const SearchSoldAddressesSortBy = {
  Address: 'address',
  Price: 'soldPrice',
  SaleDate: 'soldDate',
} as const;
export type SearchSoldAddressesSortBy =
  (typeof SearchSoldAddressesSortBy)[keyof typeof SearchSoldAddressesSortBy];

export const SearchAddressesSortBy = {
  Road: 'road',
  LivingArea: 'livingArea',
  LotArea: 'lotArea',
  Price: 'price',
  TimeOnMarket: 'timeOnMarket',
  PerAreaPrice: 'perAreaPrice',
  ZipCode: 'zipCode',
  PriceChange: 'priceChange',
  NumRooms: 'numRooms',
  MonthlyExpense: 'monthlyExpense',
  SoldPrice: 'soldPrice',
  SoldDate: 'soldDate',
} as const;
export type SearchAddressesSortBy = (typeof SearchAddressesSortBy)[keyof typeof SearchAddressesSortBy];

export const DEFAULT_SEARCH_CASES_SORT_BY = SearchCasesSortBy.TotalTimeOnMarket;
export const DEFAULT_SEARCH_SOLD_ADDRESSES_SORT_BY = SearchSoldAddressesSortBy.SaleDate;
export const DEFAULT_SEARCH_RENTALS_SORT_BY = SearchRentalsSortBy.CreatedAt;
export const DEFAULT_SEARCH_PREVIEWS_SORT_BY = SearchPreviewsSortBy.CreatedAt;
