import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { toSearchLocationsFiltersRecord } from '@/domain/shared-utils/to-search-locations-filters-record';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useObservable } from '@/state/use-observable';
import { SearchInput } from '@/ui/ui-molecules/search-input/search-input';
import { PlaceSuggestions } from '../search-screen/place-suggestions';
import { Question } from './question';

const NO_TAGS: readonly SearchTag[] = [];

export function ContentSearchTerm() {
  const [query] = useObservable(mobileSearchQuery.query$, '');
  const [tags] = useObservable(mobileSearchQuery.tags$, NO_TAGS);
  return (
    <Question title="I hvilket område søger du bolig?">
      <SearchInput
        value={query}
        tags={tags}
        onQuery={(text) => mobileSearchService.updateQuery(text)}
        onRemoveTag={(tag) => mobileSearchService.removeSearchTag(toSearchLocationsFiltersRecord(tag))}
      />
      <PlaceSuggestions />
    </Question>
  );
}
