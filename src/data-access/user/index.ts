export { createUnsavedSearch } from './conversions/create-unsaved-search';
export { userSearchToSearchFilters } from './conversions/user-search-to-search-filters';
export { createUser } from './create-user';
export {
  type Favorite,
  type FavoriteAddress,
  type FavoriteCasePreview,
  isFavoriteAddress,
  isFavoriteCasePreview,
  type SavedAddress,
} from './favorite';
export { FavoritesQuery, favoritesQuery } from './favorites-query';
export { type FavoritesParams, FavoritesService, favoritesService } from './favorites-service';
export { defaultFavoritesSorting } from './favorites-sorting';
export { favoritesStore } from './favorites-store';
export { type SavedCase, toGroupedCases, toOffMarketAddresses } from './saved-home-lists';
export { type User, UserProvider, UserStatus } from './user';
export { UserQuery, userQuery } from './user-query';
export {
  defaultUserSearchResultsInterval,
  type UserSearchStats,
  UserSearchStatsInterval,
  type UserSearchStatsIntervals,
  type UserSearchStatsMapper,
  userSearchStatsIntervalMap,
  userSearchStatsIntervals,
} from './user-search-stats';
export { UserTokensQuery, userTokensQuery } from './user-tokens-query';
export { UserTokensService, userTokensService } from './user-tokens-service';
export { UsersService, usersService } from './users-service';
