import type { Observable } from 'rxjs';
import type { UserSearchStats } from '@/data-access/user/user-search-stats';
import { type HomeStore, homeStore } from './home-store';

export class HomeQuery {
  readonly latestSearches$: Observable<readonly UserSearchStats[]>;
  readonly savedSearches$: Observable<readonly UserSearchStats[]>;
  readonly hasSearches$: Observable<boolean>;

  constructor(store: HomeStore) {
    this.latestSearches$ = store.select(({ latestSearches }) => latestSearches);
    this.savedSearches$ = store.select(({ savedSearches }) => savedSearches);
    this.hasSearches$ = store.select(
      ({ latestSearches, savedSearches }) => latestSearches.length + savedSearches.length > 0,
    );
  }
}

export const homeQuery = new HomeQuery(homeStore);
