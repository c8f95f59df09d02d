export { UserSearchesQuery, userSearchesQuery } from './user-searches-query';
export { UserSearchesService, userSearchesService } from './user-searches-service';
export {
  type UserSearchesState,
  type UserSearchesTab,
  userSearchesPersist,
  userSearchesStore,
} from './user-searches-store';
export { USER_SEARCHES_TABS } from './user-searches-tabs';
