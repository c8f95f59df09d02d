import { use, useEffect, useRef } from 'react';
import { delay, filter, first, map, pairwise, switchMap } from 'rxjs';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import type { RouteName } from '@/foundation/routes';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { isSameQuestion, type SearchQuestion } from '@/services/mobile-search/search-question';
import { IsLeaving } from '@/state/is-leaving';

type ScrollableList = { scrollToOffset: (params: { offset: number; animated?: boolean }) => void };

/**
 * Gives a list its reference, and takes it back to its top whenever another search finds another number of its homes, or the
 * same ones in another order.
 */
export function useFlatListScrollResetter<List extends ScrollableList>(scope: SearchFiltersScope) {
  const list = useRef<List>(null);
  const isLeaving = use(IsLeaving);
  useEffect(() => {
    const toTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
    const subscription = mobileSearchStore
      .selectProps('listTotalHits', 'answered')
      .pipe(
        map(({ listTotalHits, answered }) => ({ count: listTotalHits[scope], question: answered.list })),
        // Other homes may take the place of these for a while.
        filter(({ count }) => count !== undefined),
        pairwise(),
        filter(
          ([before, now]) =>
            !isSameList(before.question, now.question) &&
            (before.count !== now.count || !isSameOrder(before.question, now.question)),
        ),
        filter(() => !isLeaving.current),
      )
      .subscribe(toTop);
    // Whoever chooses the same search again begins to read anew. A list that is out of sight can't be moved.
    subscription.add(
      mobileSearchService.searchChosen.pipe(switchMap(resultsShown), delay(0)).subscribe(toTop),
    );
    return () => subscription.unsubscribe();
  }, [isLeaving, scope]);
  return list;
}

function resultsShown() {
  return appQuery.currentScreen$.pipe(first((screen) => screen === ('SearchResults' satisfies RouteName)));
}

function isSameOrder(before?: SearchQuestion, now?: SearchQuestion) {
  return (
    before?.filters.sortBy === now?.filters.sortBy &&
    before?.filters.sortAscending === now?.filters.sortAscending
  );
}

/** Homes come and go while people read on: a longer list of the same search may count another number of them. */
function isSameList(before?: SearchQuestion, now?: SearchQuestion) {
  if (!before || !now) return false;
  const { perPage } = before.filters;
  return isSameQuestion(before, { ...now, filters: { ...now.filters, perPage } });
}
