import type { SearchFilters } from '@/domain/search/search-filters';
import type { BboxRequest } from '@/domain/shared-utils/search-filters-to-bbox-request';
import { setProp } from '@/state/entity-store';
import { mobileSearchStore } from './mobile-search-store';
import { areSamePlaces, placesToLookUp } from './places-to-look-up';

/** Remembers what the results in the list are about, and tells when the present search is about other places. */
export class ListedSearch {
  filters?: SearchFilters;
  private places?: BboxRequest;

  set(filters: SearchFilters): void {
    this.filters = filters;
    this.places = placesToLookUp(filters);
    this.compare();
  }

  compare(): void {
    const { filters } = mobileSearchStore.value;
    const isListElsewhere =
      this.filters?.scope !== filters.scope || !areSamePlaces(this.places, placesToLookUp(filters));
    mobileSearchStore.update(setProp('isListElsewhere', isListElsewhere));
  }
}
