import type { Observable } from 'rxjs';
import { type SearchEntity, type SearchStore, searchStore } from './search-store';

export class SearchQuery {
  readonly searches$: Observable<readonly SearchEntity[]>;
  readonly active$: Observable<SearchEntity | undefined>;
  /** The text of the latest search for places. */
  readonly query$: Observable<string>;

  constructor(private readonly store: SearchStore) {
    this.searches$ = store.entities$;
    this.active$ = store.active$;
    this.query$ = store.select(({ query }) => query);
  }

  hasEntity(id: string): boolean {
    return this.store.hasEntity(id);
  }
}

export const searchQuery = new SearchQuery(searchStore);
