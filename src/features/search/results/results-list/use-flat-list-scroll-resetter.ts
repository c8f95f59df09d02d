import type { FlashListRef } from '@shopify/flash-list';
import { use, useCallback, useEffect, useRef } from 'react';
import { delay, filter, first, map, pairwise, skip, switchMap } from 'rxjs';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import type { RouteName } from '@/foundation/routes';
import { isSameSearch } from '@/services/mobile-search/is-same-search';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { isSameQuestion, type SearchQuestion } from '@/services/mobile-search/search-question';
import { IsLeaving } from '@/state/is-leaving';

/**
 * Gives a list its reference, and takes it back to its top whenever another search finds another number of its homes, or the
 * same ones in another order. Where only the map beside it was turned, the home that people see stays in sight.
 */
export function useFlatListScrollResetter<Home>(scope: SearchFiltersScope, homes: readonly Home[]) {
  const list = useRef<FlashListRef<Home>>(null);
  const homesToKeep = useRef<readonly KeptHome[]>([]);
  const isTurned = useRef(false);
  const isLeaving = use(IsLeaving);
  const toTop = useCallback(() => {
    homesToKeep.current = [];
    isTurned.current = false;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, []);

  useEffect(() => {
    if (!isTurned.current) return;
    isTurned.current = false;
    const keys = homes.map((home) => keyOf(list.current, home));
    const kept = homesToKeep.current.find(({ key }) => keys.includes(key));
    if (!kept) {
      // They come back with the next turn.
      list.current?.scrollToOffset({ offset: 0, animated: false });
      return;
    }
    homesToKeep.current = [];
    list.current?.scrollToIndex({
      index: keys.indexOf(kept.key),
      viewOffset: kept.hidden,
      animated: false,
    });
  }, [homes]);

  useEffect(() => {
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
      .subscribe(([before, now]) => {
        if (!isOnlyTurned(before.question, now.question)) return toTop();
        const seen = findHomesToKeep(list.current);
        if (seen.length > 0) homesToKeep.current = seen;
        isTurned.current = homesToKeep.current.length > 0;
      });
    // Whoever chooses the same search again begins to read anew. A list that is out of sight can't be moved.
    subscription.add(
      mobileSearchService.searchChosen.pipe(switchMap(resultsShown), delay(0)).subscribe(toTop),
    );
    // There it says that the filters are being searched with. Further down, the homes of before would stay without a word.
    subscription.add(
      mobileSearchQuery.ui.showFilters$
        .pipe(
          skip(1),
          filter((isShown) => !isShown && isSearchUnderWay()),
          delay(0),
        )
        .subscribe(toTop),
    );
    return () => subscription.unsubscribe();
  }, [isLeaving, scope, toTop]);
  return list;
}

type KeptHome = {
  key: string;
  /** How much of it lies above the edge. */
  hidden: number;
};

/** Those in sight, and then those with which people would have gone on. */
function findHomesToKeep<Home>(list: FlashListRef<Home> | null): KeptHome[] {
  if (!list) return [];
  const { startIndex, endIndex } = list.computeVisibleIndices();
  const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  // Whoever sees the heading goes on at the top.
  if (offset <= 0) return [];
  const homes = list.props.data ?? [];
  const seen = homes.slice(startIndex, endIndex + 1).map((home, position) => ({
    key: keyOf(list, home),
    hidden: offset - (list.getLayout(startIndex + position)?.y ?? offset),
  }));
  // Of the first one, people may only see what follows it.
  seen.sort((one, other) => Number(one.hidden > 0) - Number(other.hidden > 0));
  return [...seen, ...homes.slice(endIndex + 1).map((home) => ({ key: keyOf(list, home), hidden: 0 }))];
}

/** The same home is another object once it has been away. */
function keyOf<Home>(list: FlashListRef<Home> | null, home: Home): string {
  return list?.props.keyExtractor?.(home, 0) ?? '';
}

function resultsShown() {
  return appQuery.currentScreen$.pipe(first((screen) => screen === ('SearchResults' satisfies RouteName)));
}

function isSearchUnderWay() {
  const { loading, answered, filters } = mobileSearchStore.value;
  const { perPage } = filters;
  return loading.results && !isSameSearch({ ...answered.list?.filters, perPage }, filters);
}

function isSameOrder(before?: SearchQuestion, now?: SearchQuestion) {
  return (
    before?.filters.sortBy === now?.filters.sortBy &&
    before?.filters.sortAscending === now?.filters.sortAscending
  );
}

/** The map beside the list shows another part of the same search, as the device was turned. */
function isOnlyTurned(before?: SearchQuestion, now?: SearchQuestion) {
  return mobileSearchStore.value.isMapTurned && before && now && isSameSearch(before.filters, now.filters);
}

/** Homes come and go while people read on: a longer list of the same search may count another number of them. */
function isSameList(before?: SearchQuestion, now?: SearchQuestion) {
  if (!before || !now) return false;
  const { perPage } = before.filters;
  return isSameQuestion(before, { ...now, filters: { ...now.filters, perPage } });
}
