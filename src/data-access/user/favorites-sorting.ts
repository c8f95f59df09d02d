import { FavoritesSortBy } from '@/api-client/enums';

export type FavoritesSorting = { sortBy: FavoritesSortBy; sortAscending: boolean };

/** The home that was saved last comes first. */
export const defaultFavoritesSorting: FavoritesSorting = {
  sortBy: FavoritesSortBy.CreatedAt,
  sortAscending: false,
};
