import type { SearchFilters } from '@/domain/search/search-filters';
import { searchFiltersComparator } from '@/domain/shared-utils/search-filters-comparator';

/** Remembers which search ran last, so that the same one doesn't run again. */
export class LastSearch {
  private filters?: SearchFilters;

  /** Whether this search asks for something else than the last one, whose place it then takes. */
  isNew(filters: SearchFilters): boolean {
    if (this.filters && isSameSearch(this.filters, filters)) return false;
    this.filters = filters;
    return true;
  }

  /** Lets the same search run again. Without filters, whichever it was. */
  forget(filters = this.filters): void {
    if (this.filters === filters) this.filters = undefined;
  }
}

export function isSameSearch(first: SearchFilters, second: SearchFilters): boolean {
  // The ground floor has the number 0, which the comparison takes for no floor at all.
  return (first.floorMax ?? null) === (second.floorMax ?? null) && searchFiltersComparator(first, second);
}
