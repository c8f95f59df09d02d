import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';

/** The sheet opens over the results, which follow each change. */
export function openFilters() {
  mobileSearchService.updateUI({ showFilters: true, filtersOpener: 'other' });
}
