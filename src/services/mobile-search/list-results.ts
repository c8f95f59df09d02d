import { keepEqual } from '@/data-access/utils/keep-equal';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import type { ListResults } from './mobile-search-state';

/** The results of a new search. Homes that were listed before and have not changed stay the same objects. */
export function keepListed(held: ListResults, { on_market, rent, sold, preview }: ListResults): ListResults {
  return {
    ...(on_market && { on_market: keepEqual(held.on_market, on_market, ({ caseID }) => caseID) }),
    ...(rent && { rent: keepEqual(held.rent, rent, ({ caseID }) => caseID) }),
    ...(sold && { sold: keepEqual(held.sold, sold, ({ addressID }) => addressID) }),
    ...(preview && { preview: keepEqual(held.preview, preview, ({ previewID }) => previewID) }),
  };
}

/** As the search found them, also those that a list leaves out. */
export function countListed(results: ListResults = {}, scope?: SearchFiltersScope): number {
  const lists: { [scope in SearchFiltersScope]?: readonly unknown[] } = results;
  return (scope && lists[scope]?.length) ?? 0;
}
