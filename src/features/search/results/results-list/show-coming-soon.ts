import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';

/** Turns the results into those that will be for sale soon. */
export function showComingSoon() {
  mobileSearchService.showComingSoon();
}
