import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { toSearchLocationsFiltersSearchTag } from '@/domain/shared-utils/to-search-locations-filters-search-tag';
import type { NavigateArguments } from '@/foundation/routes';
import { useObservable } from '@/state/use-observable';
import { SearchSuggestions } from '@/ui/ui-molecules/search-suggestions/search-suggestions';
import { mobileSearchQuery } from '../mobile-search/mobile-search-query';
import { mobileSearchService } from '../mobile-search/mobile-search-service';
import type { MobileSearchState } from '../mobile-search/mobile-search-state';
import { ADDRESS_GROUP, toAddressRoute, toSuggestionGroups } from './suggestion-groups';
import { SuggestionsNote } from './suggestions-note';

type PlaceSuggestionsProps = {
  /** The place is among the filters by now. */
  onChoosePlace?: () => void;
  /** Without it, only places are suggested. */
  onChooseAddress?: (...page: NavigateArguments) => void;
};

const NO_TAGS: readonly SearchTag[] = [];
const NO_SUGGESTIONS: MobileSearchState['suggestions'] = {};

/** What the typed text may mean. */
export function PlaceSuggestions({ onChoosePlace, onChooseAddress }: PlaceSuggestionsProps) {
  const [query] = useObservable(mobileSearchQuery.query$, '');
  const [scope] = useObservable(mobileSearchQuery.scope$, 'on_market');
  const [tags] = useObservable(mobileSearchQuery.tags$, NO_TAGS);
  const [suggestions] = useObservable(mobileSearchQuery.suggestions$, NO_SUGGESTIONS);
  if (!query) return null;

  const groups = toSuggestionGroups(suggestions[scope], scope, tags);
  const select = (groupName: string, itemName: string, slug?: string) => {
    if (groupName === ADDRESS_GROUP) {
      const page = toAddressRoute(groups, scope, itemName);
      if (page) onChooseAddress?.(...page);
      return;
    }
    // Around a point or inside a drawing, a place would mean nothing.
    mobileSearchService.updateFilters({ radius: undefined, polygon: undefined });
    mobileSearchService.addSearchTag(toSearchLocationsFiltersSearchTag({ groupName, itemName, slug }));
    mobileSearchService.updateQuery('');
    onChoosePlace?.();
  };
  const offered = onChooseAddress ? groups : groups.filter(({ name }) => name !== ADDRESS_GROUP);
  return (
    <>
      <SuggestionsNote query={query} scope={scope} hasTags={tags.length > 0} count={offered.length} />
      <SearchSuggestions suggestionGroups={offered} query={query} onSelectSuggestion={select} />
    </>
  );
}
