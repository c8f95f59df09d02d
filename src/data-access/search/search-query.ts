import { searchStore } from './search-store';

export class SearchQuery {
  readonly searches$ = searchStore.entities$;
  readonly active$ = searchStore.active$;
  /** The text of the latest search for places. */
  readonly query$ = searchStore.select(({ query }) => query);

  hasEntity(id: string): boolean {
    return searchStore.hasEntity(id);
  }
}

export const searchQuery = new SearchQuery();
