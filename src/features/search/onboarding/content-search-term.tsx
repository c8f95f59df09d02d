import { useEffect, useRef } from 'react';
import { toSearchLocationsFiltersRecord } from '@/domain/shared-utils/to-search-locations-filters-record';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useKeyboardShown } from '@/platform/keyboard/use-keyboard-shown';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import { SearchInput } from '@/ui/ui-molecules/search-input/search-input';
import { PlaceSuggestions } from '../search-screen/place-suggestions';
import { onboardingQuery } from './onboarding-query';
import { ONBOARDING_STAGES } from './onboarding-store';
import { Question } from './question';

const INDEX = ONBOARDING_STAGES.indexOf('search');

export function ContentSearchTerm() {
  const query = useStored(mobileSearchQuery.query$);
  const tags = useStored(mobileSearchQuery.tags$);
  const isAnswered = useStored(onboardingQuery.flow.currentIndex$) > INDEX;
  const selectFirst = useRef<() => void>(null);
  const isKeyboardShown = useKeyboardShown();

  useEffect(() => {
    // Whoever types a name and goes on means that place, not the whole country.
    if (isAnswered) selectFirst.current?.();
  }, [isAnswered]);
  // The search has the same text, and would begin with what was given up here.
  useEffect(() => () => mobileSearchService.updateQuery(''), []);
  return (
    <Question title="I hvilket område søger du bolig?" hasLittleRoom={isKeyboardShown && !isTablet}>
      <SearchInput
        value={query}
        tags={tags}
        onQuery={(text) => mobileSearchService.updateQuery(text)}
        onRemoveTag={(tag) => mobileSearchService.removeSearchTag(toSearchLocationsFiltersRecord(tag))}
        onSearch={() => selectFirst.current?.()}
      />
      <PlaceSuggestions ref={selectFirst} />
    </Question>
  );
}
