import { useNavigation } from '@react-navigation/native';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { toSearchLocationsFiltersRecord } from '@/domain/shared-utils/to-search-locations-filters-record';
import type { ScreenProps } from '@/foundation/routes';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { isRecordable } from '@/services/mobile-search/scope-defaults';
import { handleSaveSearch } from '@/services/save-search/handle-save-search';
import { saveSearchQuery } from '@/services/save-search/save-search-query';
import { isPresentSearchSaved$ } from '@/services/user-searches/present-search';
import { useStored } from '@/state/use-stored';
import { SearchInput } from '@/ui/ui-molecules/search-input/search-input';
import { useFilterCount } from '../../filters/use-filter-count';
import { openFilters } from './open-filters';

function removePlace(tag: SearchTag) {
  mobileSearchService.removeSearchTag(toSearchLocationsFiltersRecord(tag));
}

/** Tells what was searched for, and leads to changing it. */
export function SearchHeader() {
  const navigation = useNavigation<ScreenProps<'SearchResults'>['navigation']>();
  const tags = useStored(mobileSearchQuery.tags$);
  const filterCount = useFilterCount();
  const scope = useStored(mobileSearchQuery.scope$);
  const isSearchSaved = useStored(isPresentSearchSaved$);
  const isLargeButton = useStored(saveSearchQuery.ui.isLargeHeaderButton$);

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
      onSaveSearch={isRecordable(scope) ? handleSaveSearch : undefined}
    />
  );
}
