import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { toSearchLocationsFiltersSearchTag } from '@/domain/shared-utils/to-search-locations-filters-search-tag';
import type { NavigateArguments } from '@/foundation/routes';
import { reachability } from '@/platform/reachability/reachability';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import { SearchSuggestions, type SelectFirst } from '@/ui/ui-molecules/search-suggestions/search-suggestions';
import {
  fittingSuggestions,
  isAnswered,
  suggestionState,
} from '@/ui/ui-molecules/search-suggestions/suggestion-state';
import { SuggestionsNote } from '@/ui/ui-molecules/search-suggestions/suggestions-note';
import { ADDRESS_GROUP, toAddressRoute, toSuggestionGroups } from './suggestion-groups';
import { whyNoPlaceIsSuggested, whyNothingIsSuggested } from './why-nothing-is-suggested';

type PlaceSuggestionsProps = {
  /** Selects the one that was typed, or the first one. A place that is chosen already is not chosen anew. */
  ref?: Ref<SelectFirst>;
  /** The place is among the filters by now. */
  onChoosePlace?: () => void;
  /** Without it, only places are suggested. */
  onChooseAddress?: (...page: NavigateArguments) => void;
};

/** What the typed text may mean. */
export function PlaceSuggestions({ ref, onChoosePlace, onChooseAddress }: PlaceSuggestionsProps) {
  const query = useStored(mobileSearchQuery.query$);
  const scope = useStored(mobileSearchQuery.scope$);
  const tags = useStored(mobileSearchQuery.tags$);
  const suggestions = useStored(mobileSearchQuery.suggestions$);
  const lastOfAnyScope = useStored(mobileSearchQuery.lastSuggested$);
  const { hasFailed } = lastOfAnyScope;
  useEffect(() => {
    if (hasFailed) return reachability.onReturn(() => mobileSearchService.suggestAgain());
  }, [hasFailed]);

  const selectFirst = useRef<SelectFirst>(null);
  const endWithPlace = () => {
    mobileSearchService.updateQuery('');
    onChoosePlace?.();
  };
  useImperativeHandle(ref, () => (isSentOff) => {
    const typed = query.trim().toLowerCase();
    // What is left to suggest are other places and homes that only begin so. Nobody types the town behind "Vesterbro".
    const isChosen = ({ itemName }: SearchTag) => `${itemName},`.toLowerCase().startsWith(`${typed},`);
    if (tags.some(isChosen)) endWithPlace();
    else selectFirst.current?.(isSentOff);
  });
  if (!query) return null;

  const last = lastOfAnyScope.scope === scope ? lastOfAnyScope : undefined;
  const groups = fittingSuggestions(toSuggestionGroups(suggestions[scope], scope, tags), query, last);
  const select = (groupName: string, itemName: string, slug?: string) => {
    if (groupName === ADDRESS_GROUP) {
      const page = toAddressRoute(groups, scope, itemName);
      if (page) onChooseAddress?.(...page);
      return;
    }
    // Around a point or inside a drawing, a place would mean nothing.
    mobileSearchService.updateFilters({ radius: undefined, polygon: undefined });
    mobileSearchService.addSearchTag(toSearchLocationsFiltersSearchTag({ groupName, itemName, slug }));
    endWithPlace();
  };
  const places = groups.filter(({ name }) => name !== ADDRESS_GROUP);
  const offered = onChooseAddress ? groups : places;
  const state = suggestionState(query, last, offered.length);
  const found = [suggestions[scope], scope, tags, query] as const;
  // Homes on roads of the same name elsewhere would look like all that there is.
  const leftOut =
    state === 'shown' && places.length === 0 && isAnswered(query, last)
      ? whyNoPlaceIsSuggested(...found)
      : undefined;
  return (
    <>
      <SuggestionsNote
        state={leftOut ? 'partial' : state}
        query={query}
        hint={leftOut ?? whyNothingIsSuggested(...found)}
        onTryAgain={() => mobileSearchService.suggestAgain()}
      />
      <SearchSuggestions
        ref={selectFirst}
        suggestionGroups={offered}
        query={query}
        isOutdated={!isAnswered(query, last)}
        onSelectSuggestion={select}
      />
    </>
  );
}
