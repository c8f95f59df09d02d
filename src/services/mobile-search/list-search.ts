import { forkJoin, type Observable, of, tap } from 'rxjs';
import { searchService } from '@/data-access/search/search-service';
import type { SearchFilters } from '@/domain/search/search-filters';
import { searchCasesPerPage } from '@/domain/shared-constants/page-sizes';
import { SearchPreviewsSortBy } from '@/domain/shared-constants/sort-by';
import { hasLocationFilter } from '@/domain/shared-utils/has-location-filter';
import { setProp, setProps } from '@/state/entity-store';
import { isSameSearch } from './is-same-search';
import { countListed, keepListed } from './list-results';
import { DEFAULT_PER_PAGE, type ListResults, type PerScope } from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { NO_PREVIEWS } from './no-previews';
import { orLog } from './or-log';
import { isSameArea } from './search-area';

// Each search gives whether it could be done, when its results are in the store. A failed one is logged and leaves all
// results as they were. Leaving its stream cancels it.

/** Homes for sale, and with them those that come soon: both or none. */
export function searchListCases(filters: SearchFilters): Observable<boolean> {
  // Nobody can ask for those along a road or in an area of the map: they would be those of the whole country.
  const isWithoutPreviews =
    filters.radius || filters.polygon || hasLocationFilter(filters, ['places', 'roads']);
  const previews$ = isWithoutPreviews
    ? of(NO_PREVIEWS)
    : searchService.searchListPreviews({ ...filters, sortBy: SearchPreviewsSortBy.CreatedAt });
  return forkJoin([searchService.searchListCases(filters), previews$]).pipe(
    tap(([{ cases, totalHits }, { previews, totalHits: previewHits = 0 }]) => {
      const found = { on_market: cases, preview: previews };
      const { on_market = [] } = showList(filters, found, { on_market: totalHits, preview: previewHits });
      if (on_market.length > 0) searchService.upsertSearchResults(filters, [...on_market], totalHits);
    }),
    orLog('Failed to search cases due to:'),
  );
}

export function searchListRentals(filters: SearchFilters): Observable<boolean> {
  return searchService.searchListRentals(filters).pipe(
    tap(({ cases, totalHits = 0 }) => showList(filters, { rent: cases }, { rent: totalHits })),
    orLog('Failed to search rentals due to:'),
  );
}

export function searchListAddresses(filters: SearchFilters): Observable<boolean> {
  return searchService.searchListAddresses(filters, true).pipe(
    tap(({ addresses, totalHits = 0 }) => showList(filters, { sold: addresses }, { sold: totalHits })),
    orLog('Failed to search addresses due to:'),
  );
}

export function searchPreviewCases(filters: SearchFilters): Observable<boolean> {
  return searchService.searchPreviews(filters).pipe(
    tap(({ previews, totalHits = 0 }) => showList(filters, { preview: previews }, { preview: totalHits })),
    orLog('Failed to search preview cases due to:'),
  );
}

export function searchHighlightedCases(filters: SearchFilters, count: number): Observable<boolean> {
  return searchService.searchHighlightedCases(filters, Math.min(count, searchCasesPerPage)).pipe(
    tap(({ cases }) =>
      mobileSearchStore.update(setProp('listHighlighted', { on_market: cases, of: filters })),
    ),
    orLog('Failed to search highlighted cases due to:'),
    tap((isDone) => {
      // Those of other places would stand among the homes of these.
      if (!isDone && !isSameArea(mobileSearchStore.value.listHighlighted.of, filters))
        mobileSearchStore.update(setProp('listHighlighted', { on_market: [] }));
    }),
  );
}

function showList(filters: SearchFilters, found: ListResults, listTotalHits: PerScope<number>): ListResults {
  forgetShorterList(filters);
  const { scope, perPage = 0 } = filters;
  const listResults = keepListed(mobileSearchStore.value.listResults, found);
  const count = countListed(listResults, scope);
  // The backend may have fewer to give than it counts, and odd ones are left out. The end is where the last step
  // has brought none.
  const hasMore = count > perPage - DEFAULT_PER_PAGE && count < (listTotalHits[scope] ?? 0);
  mobileSearchStore.update(
    setProps({ listResults, listTotalHits, hasMoreResults: { [scope]: hasMore } }),
    setProp('answered', (answered) => ({ ...answered, list: { filters } })),
  );
  return listResults;
}

/** The list holds all that the shorter one of the same search did. */
function forgetShorterList(filters: SearchFilters) {
  const shorter = mobileSearchStore.value.answered.list?.filters;
  if (!shorter || (shorter.perPage ?? 0) >= (filters.perPage ?? 0)) return;
  if (isSameSearch({ ...shorter, perPage: filters.perPage }, filters)) {
    searchService.forgetSearchResults(shorter);
  }
}
