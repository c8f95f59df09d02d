import type { Observable } from 'rxjs';
import type {
  SearchCasesResult,
  SearchPreviewsResult,
  SearchRentalsResult,
} from '@/data-access/search/search-results';
import { searchService } from '@/data-access/search/search-service';
import { defaultSearchCasesSorting, defaultSearchPreviewsSorting } from '@/data-access/search/search-sorting';
import { logFailure } from '@/data-access/utils/log-failure';
import type { SearchFilters } from '@/domain/search/search-filters';

/** Searches that write a failure to the console and give null in its place. */

export function searchCases(
  filters: Partial<SearchFilters>,
  message = '',
  sorting = defaultSearchCasesSorting,
): Observable<SearchCasesResult | null> {
  return searchService.searchCases(filters, sorting).pipe(logFailure('warn', message, null));
}

export function searchPreviews(
  filters: Partial<SearchFilters>,
  message = 'Failed to search case previews',
  sorting = defaultSearchPreviewsSorting,
): Observable<SearchPreviewsResult | null> {
  return searchService.searchPreviews(filters, sorting).pipe(logFailure('warn', message, null));
}

export function searchRentals(
  filters: Partial<SearchFilters>,
  message = '',
): Observable<SearchRentalsResult | null> {
  return searchService.searchRentals(filters).pipe(logFailure('error', message, null));
}
