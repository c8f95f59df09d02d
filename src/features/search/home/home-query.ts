import { homeStore } from './home-store';

class HomeQuery {
  readonly latestSearches$ = homeStore.select(({ latestSearches }) => latestSearches);
  readonly savedSearches$ = homeStore.select(({ savedSearches }) => savedSearches);
  readonly hasSearches$ = homeStore.select(
    ({ latestSearches, savedSearches }) => latestSearches.length + savedSearches.length > 0,
  );
}

export const homeQuery = new HomeQuery();
