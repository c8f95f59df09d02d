import { useNavigation } from '@react-navigation/native';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { toSearchLocationsFiltersRecord } from '@/domain/shared-utils/to-search-locations-filters-record';
import type { ScreenProps } from '@/foundation/routes';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { handleSaveSearch } from '@/services/save-search/handle-save-search';
import { saveSearchQuery } from '@/services/save-search/save-search-query';
import { isPresentSearchSaved$ } from '@/services/user-searches/present-search';
import { useObservable } from '@/state/use-observable';
import { SearchInput } from '@/ui/ui-molecules/search-input/search-input';
import { openFilters } from './open-filters';

const NO_TAGS: readonly SearchTag[] = [];

function removePlace(tag: SearchTag) {
  mobileSearchService.removeSearchTag(toSearchLocationsFiltersRecord(tag));
}

/** Tells what was searched for, and leads to changing it. */
export function SearchHeader() {
  const navigation = useNavigation<ScreenProps<'SearchResults'>['navigation']>();
  const [tags] = useObservable(mobileSearchQuery.tags$, NO_TAGS);
  const [filterCount] = useObservable(mobileSearchQuery.activeFiltersCount$, 0);
  const [scope] = useObservable(mobileSearchQuery.scope$);
  const [isSearchSaved] = useObservable(isPresentSearchSaved$, false);
  const [isLargeButton] = useObservable(saveSearchQuery.ui.isLargeHeaderButton$, false);
  const canBeSaved = scope === 'on_market' || scope === 'rent';

  return (
    <SearchInput
      placeholder="Søg"
      tags={tags}
      filterCount={filterCount}
      isSearchSaved={isSearchSaved}
      largeSaveSearchButton={isLargeButton}
      onFocusOverwrite={() => navigation.push('Search')}
      onRemoveTag={removePlace}
      onOpenFilters={openFilters}
      onSaveSearch={canBeSaved ? handleSaveSearch : undefined}
    />
  );
}
