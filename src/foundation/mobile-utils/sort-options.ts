import {
  SearchAddressesSortBy,
  SearchCasesSortBy,
  SearchPreviewsSortBy,
  SearchRentalsSortBy,
} from '@/domain/shared-constants/sort-by';

export type SortOption = {
  /** Becomes the `sortBy` of a search. */
  type: string;
  label: string;
};

// The first two of each list can be chosen above the results, the others in a sheet.

export const CASES_SORT_OPTIONS: readonly SortOption[] = [
  { type: SearchCasesSortBy.TotalTimeOnMarket, label: 'Samlet liggetid' },
  { type: SearchCasesSortBy.TimeOnMarket, label: 'Aktuel liggetid' },
  { type: SearchCasesSortBy.Price, label: 'Pris' },
  { type: SearchCasesSortBy.PerAreaPrice, label: 'm2 - pris' },
  { type: SearchCasesSortBy.LivingArea, label: 'Boligareal' },
  { type: SearchCasesSortBy.PriceChange, label: 'Prisændringer' },
  { type: SearchCasesSortBy.Address, label: 'Adresse' },
  { type: SearchCasesSortBy.MonthlyExpense, label: 'Månedlig ydelse' },
  { type: SearchCasesSortBy.NumRooms, label: 'Værelser' },
];

export const SOLD_ADDRESSES_SORT_OPTIONS: readonly SortOption[] = [
  { type: SearchAddressesSortBy.SoldPrice, label: 'Salgspris' },
  { type: SearchAddressesSortBy.LivingArea, label: 'Boligareal' },
  { type: SearchAddressesSortBy.SoldDate, label: 'Salgsdato' },
];

export const SEARCH_PREVIEWS_SORT_OPTIONS: readonly SortOption[] = [
  { type: SearchPreviewsSortBy.CreatedAt, label: 'Oprettet' },
  { type: SearchPreviewsSortBy.LivingArea, label: 'Boligareal' },
  { type: SearchPreviewsSortBy.LotArea, label: 'Grundareal' },
  { type: SearchPreviewsSortBy.Price, label: 'Kontantpris' },
  { type: SearchPreviewsSortBy.PerAreaPrice, label: 'm²-pris' },
  { type: SearchPreviewsSortBy.ZipCode, label: 'Postnummer' },
  { type: SearchPreviewsSortBy.NumRooms, label: 'Værelser' },
];

export const RENTALS_SORT_OPTIONS: readonly SortOption[] = [
  { type: SearchRentalsSortBy.Address, label: 'Adresse' },
  { type: SearchRentalsSortBy.LivingArea, label: 'Størrelse' },
  { type: SearchRentalsSortBy.Rent, label: 'Mdl. husleje' },
  { type: SearchRentalsSortBy.Deposit, label: 'Depositum' },
  { type: SearchRentalsSortBy.NumRooms, label: 'Værelser' },
  { type: SearchRentalsSortBy.DurationMonths, label: 'Lejeperiode' },
  { type: SearchRentalsSortBy.CreatedAt, label: 'Oprettet' },
];
