import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { toSearchLocationsFiltersRecord } from '@/domain/shared-utils/to-search-locations-filters-record';
import { toSearchInputPlaceholder } from '@/foundation/mobile-utils/to-search-input-placeholder';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import { SearchInput, type SearchInputProps } from '@/ui/ui-molecules/search-input/search-input';
import { SearchBar } from '@/ui/ui-organisms/search-bar/search-bar';
import { useFilterCount } from '../filters/use-filter-count';

/** Where the name of a place is typed. Apart from what the text finds, so that a letter shows at once. */
export function PlaceField({ onSearch }: Pick<SearchInputProps, 'onSearch'>) {
  const { goBack } = useNavigation();
  const field = useRef<TextInputInstance>(null);
  const query = useStored(mobileSearchQuery.query$);
  const filters = useStored(mobileSearchQuery.filters$);
  const tags = useStored(mobileSearchQuery.tags$);
  const filterCount = useFilterCount();

  const removeTag = (tag: SearchTag) => {
    mobileSearchService.removeSearchTag(toSearchLocationsFiltersRecord(tag));
    field.current?.focus();
  };
  return (
    <SearchBar
      searchInput={
        <SearchInput
          ref={field}
          value={query}
          placeholder={toSearchInputPlaceholder(filters)}
          tags={tags}
          filterCount={filterCount}
          autoFocus
          onBack={goBack}
          onQuery={(text) => mobileSearchService.updateQuery(text)}
          onRemoveTag={removeTag}
          onSearch={onSearch}
          onOpenFilters={() => mobileSearchService.updateUI({ showFilters: true, filtersOpener: 'search' })}
        />
      }
    />
  );
}
