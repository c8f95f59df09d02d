import { use, useEffect, useRef } from 'react';
import { distinctUntilChanged, filter, skip } from 'rxjs';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { IsLeaving } from '@/state/is-leaving';

type ScrollableList = { scrollToOffset: (params: { offset: number; animated?: boolean }) => void };

/** Gives a list its reference, and takes it back to its top whenever a search finds another number of homes. */
export function useFlatListScrollResetter<List extends ScrollableList>() {
  const list = useRef<List>(null);
  const isLeaving = use(IsLeaving);
  useEffect(() => {
    const subscription = mobileSearchQuery.totalHits$
      .pipe(
        distinctUntilChanged(),
        skip(1),
        filter(() => !isLeaving.current),
      )
      .subscribe(() => list.current?.scrollToOffset({ offset: 0, animated: false }));
    return () => subscription.unsubscribe();
  }, [isLeaving]);
  return list;
}
