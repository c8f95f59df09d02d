import {
  DEFAULT_SEARCH_CASES_SORT_BY,
  DEFAULT_SEARCH_PREVIEWS_SORT_BY,
  DEFAULT_SEARCH_RENTALS_SORT_BY,
  DEFAULT_SEARCH_SOLD_ADDRESSES_SORT_BY,
} from '@/domain/shared-constants/sort-by';

export type SearchSorting = { sortBy: string; sortAscending: boolean };

export const defaultSearchCasesSorting: SearchSorting = {
  sortBy: DEFAULT_SEARCH_CASES_SORT_BY,
  sortAscending: true,
};

export const defaultSearchSoldAddressesSorting: SearchSorting = {
  sortBy: DEFAULT_SEARCH_SOLD_ADDRESSES_SORT_BY,
  sortAscending: false,
};

export const defaultSearchRentalsSorting: SearchSorting = {
  sortBy: DEFAULT_SEARCH_RENTALS_SORT_BY,
  sortAscending: true,
};

export const defaultSearchPreviewsSorting: SearchSorting = {
  sortBy: DEFAULT_SEARCH_PREVIEWS_SORT_BY,
  sortAscending: false,
};
