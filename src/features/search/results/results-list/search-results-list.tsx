import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useObservable } from '@/state/use-observable';
import { ResultsListEmpty } from '@/ui/ui-molecules/results-list-empty/results-list-empty';
import { ListFrame } from '@/ui/ui-organisms/list-frame/list-frame';
import { listState } from '@/ui/ui-organisms/list-frame/list-state';
import { mobileSearchQuery } from '../../mobile-search/mobile-search-query';
import { mobileSearchService } from '../../mobile-search/mobile-search-service';
import { ListFooter } from './list-footer';
import { ResultsListHeader } from './results-list-header';
import { useFlatListScrollResetter } from './use-flat-list-scroll-resetter';
import { useRestingState } from './use-resting-state';

type SearchResultsListProps<Home> = Omit<FlashListProps<Home>, 'data'> & {
  /** The same ones as long as they don't change. */
  homes?: readonly Home[];
  /** How long a search must have found nothing before the list says so. */
  restMs?: number;
};

/** What every list of the search has in common. Each kind of home brings its cards. */
export function SearchResultsList<Home>({
  homes = NO_HOMES,
  restMs = 0,
  ...list
}: SearchResultsListProps<Home>) {
  const ref = useFlatListScrollResetter<FlashListRef<Home>>();
  const [isLoading] = useObservable(mobileSearchQuery.loading.results$, true);
  const [hasFailed] = useObservable(mobileSearchQuery.hasSearchFailed$, false);
  const [isElsewhere] = useObservable(mobileSearchQuery.isListElsewhere$, false);
  const state = useRestingState(
    listState({ count: homes.length, isLoading, hasFailed, isElsewhere }),
    isLoading,
    restMs,
  );
  return (
    <ListFrame
      ref={ref}
      state={state}
      rows={homes}
      failedTitle="Vi kunne ikke hente boligerne"
      empty={<ResultsListEmpty />}
      ListHeaderComponent={ResultsListHeader}
      ListFooterComponent={ListFooter}
      {...list}
      onTryAgain={searchAgain}
      onGrow={fetchMoreResults}
    />
  );
}

const NO_HOMES: readonly never[] = [];
const searchAgain = () => mobileSearchService.searchAgain();
const fetchMoreResults = () => mobileSearchService.fetchMoreResults();
