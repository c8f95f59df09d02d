import { use, useEffect, useRef } from 'react';
import { distinctUntilChanged, filter, skip } from 'rxjs';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { IsLeaving } from '@/state/is-leaving';
import { chooseResultsViews } from '../results-screen/choose-results-views';

type ScrollableList = { scrollToOffset: (params: { offset: number; animated?: boolean }) => void };

/** Gives a list its reference, and takes it back to its top whenever a search finds another number of its homes. */
export function useFlatListScrollResetter<List extends ScrollableList>(ofScope: SearchFiltersScope) {
  const list = useRef<List>(null);
  const isLeaving = use(IsLeaving);
  useEffect(() => {
    const subscription = mobileSearchQuery.totalHits$
      .pipe(
        filter(() => isListShown(ofScope)),
        distinctUntilChanged(),
        skip(1),
        filter(() => !isLeaving.current),
      )
      .subscribe(() => list.current?.scrollToOffset({ offset: 0, animated: false }));
    return () => subscription.unsubscribe();
  }, [isLeaving, ofScope]);
  return list;
}

/** What takes its place counts what it shows itself. */
function isListShown(ofScope: SearchFiltersScope) {
  const { scope, view } = mobileSearchStore.value.filters;
  return scope === ofScope && chooseResultsViews(scope, view).list;
}
