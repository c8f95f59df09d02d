import { useNavigation } from '@react-navigation/native';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { toSearchLocationsFiltersRecord } from '@/domain/shared-utils/to-search-locations-filters-record';
import type { ScreenProps } from '@/foundation/routes';
import { useObservable } from '@/state/use-observable';
import { SearchInput } from '@/ui/ui-molecules/search-input/search-input';
import { mobileSearchQuery } from '../../mobile-search/mobile-search-query';
import { mobileSearchService } from '../../mobile-search/mobile-search-service';
import { handleSaveSearch } from '../../save-search/handle-save-search';
import { saveSearchQuery } from '../../save-search/save-search-query';
import { isPresentSearchSaved$ } from '../../user-searches/present-search';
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
