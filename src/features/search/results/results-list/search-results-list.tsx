import type { FlashListProps } from '@shopify/flash-list';
import type { ComponentType } from 'react';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { hasMapBesideList } from '@/services/mobile-search/scope-defaults';
import { useStored } from '@/state/use-stored';
import { ListFrame } from '@/ui/ui-organisms/list-frame/list-frame';
import { listState } from '@/ui/ui-organisms/list-frame/list-state';
import { chooseResultsViews } from '../results-screen/choose-results-views';
import { ListFooter } from './list-footer';
import { LIST_WIDTH } from './list-width';
import { NothingFound } from './nothing-found';
import { ResultsListHeader } from './results-list-header';
import { useFlatListScrollResetter } from './use-flat-list-scroll-resetter';
import { useRefreshOnReturn } from './use-refresh-on-return';
import { useRestingState } from './use-resting-state';
import { WhileSeen } from './while-seen';

type SearchResultsListProps<Home> = Omit<FlashListProps<Home>, 'data' | 'ListFooterComponent'> & {
  ListFooterComponent?: ComponentType;
  scope: SearchFiltersScope;
  /** The same ones as long as they don't change. */
  homes?: readonly Home[];
  /** Another one takes the place of the list, with nothing of the former. */
  listKey?: string;
  /** How long a search must have found nothing before the list says so. */
  restMs?: number;
};

/** What every list of the search has in common. Each kind of home brings its cards. */
export function SearchResultsList<Home>({
  scope,
  homes = NO_HOMES,
  listKey,
  restMs = 0,
  ListFooterComponent = ListFooter,
  onScroll,
  ...list
}: SearchResultsListProps<Home>) {
  const ref = useFlatListScrollResetter(scope, homes);
  const isLoading = useStored(mobileSearchQuery.loading.results$);
  const hasFailed = useStored(mobileSearchQuery.hasSearchFailed$);
  const isPresent = useStored(mobileSearchQuery.scope$) === scope;
  // What is found of other homes says nothing of these.
  const isElsewhere = useStored(mobileSearchQuery.isListElsewhere$) || !isPresent;
  const state = useRestingState(
    listState({ count: homes.length, isLoading, hasFailed, isElsewhere }),
    isLoading,
    isElsewhere,
    restMs,
  );
  const isFiltering = useStored(mobileSearchQuery.ui.showFilters$);
  const view = useStored(mobileSearchQuery.view$);
  const isInFront = isPresent && chooseResultsViews(scope, view).list;
  const tellScroll = useRefreshOnReturn(ref, isInFront, onScroll);
  return (
    // The map or other homes may take its place, and on a phone the filters cover it. Whatever they change would draw it anew.
    <WhileSeen isSeen={isInFront && (isTablet || !isFiltering)}>
      <ListFrame
        key={listKey}
        ref={ref}
        state={state}
        rows={homes}
        failedTitle="Vi kunne ikke hente boligerne"
        empty={<NothingFound Footer={ListFooterComponent} />}
        columnWidth={hasMapBesideList(scope) ? undefined : LIST_WIDTH}
        ListHeaderComponent={ResultsListHeader}
        ListFooterComponent={ListFooterComponent}
        {...list}
        onScroll={tellScroll}
        onTryAgain={searchAgain}
        onGrow={fetchMoreResults}
      />
    </WhileSeen>
  );
}

const NO_HOMES: readonly never[] = [];
const searchAgain = () => mobileSearchService.searchAgain();
const fetchMoreResults = () => mobileSearchService.fetchMoreResults();
