import {
  combineLatest,
  distinctUntilChanged,
  filter,
  first,
  map,
  merge,
  Subject,
  switchMap,
  take,
  takeUntil,
} from 'rxjs';
import { createUnsavedSearch } from '@/data-access/user/conversions/create-unsaved-search';
import { userSearchToSearchFilters } from '@/data-access/user/conversions/user-search-to-search-filters';
import type { SearchFilters } from '@/domain/search/search-filters';
import type { UserSearch } from '@/domain/search/user-search';
import { serializeUserSearches } from '@/domain/shared-utils/user-searches-text';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { appStore } from '@/foundation/mobile-app-state/app-store';
import { mobileFormatSearchName } from '@/foundation/mobile-utils/mobile-format-search-name';
import type { RouteName } from '@/foundation/routes';
import { foreground } from '@/platform/foreground/foreground';
import { randomId } from '@/platform/random-id/random-id';
import { setProp, setProps } from '@/state/entity-store';
import { isSameSearch } from '../mobile-search/is-same-search';
import { mobileSearchQuery } from '../mobile-search/mobile-search-query';
import { mobileSearchService } from '../mobile-search/mobile-search-service';
import { mobileSearchStore } from '../mobile-search/mobile-search-store';
import { followPeople } from '../mobile-search/present-place';
import { isRecordable } from '../mobile-search/scope-defaults';
import { hasArea, isSomeOfAreaLeft } from '../mobile-search/search-area';
import { kindInView } from '../mobile-search/search-question';
import { recentKey, recentKeyOf, toQuery } from './homes-key';
import { findPresentSavedSearch } from './present-search';
import { isWished, savedAsWanted } from './search-wishes';
import { tellApart } from './tell-apart';
import { updateSearches, withoutOldest } from './user-search-lists';
import { userSearchesQuery } from './user-searches-query';
import { userSearchesStore } from './user-searches-store';

/** Remembers what the user searches for, and which of these searches is on screen. */
class SearchRecording {
  private readonly store$ = new Subject<void>();
  /** Of what was recorded last. */
  private lastKey?: string;

  constructor() {
    this.doRecord();
  }

  store(): void {
    this.store$.next();
  }

  search(userSearch: UserSearch): void {
    this.activate(userSearch);
    mobileSearchService.setFilters(userSearchToSearchFilters(userSearch));
    // What was typed for another search would hide the list of searches, also when this one was seen last.
    mobileSearchService.updateQuery('');
    // The news of a saved search are about the place where it was saved.
    if (!userSearch.isSaved) followPeople();
  }

  clearActiveSearch(): void {
    userSearchesStore.update(setProps({ activeSearchId: undefined, isActiveSearchSaved: false }));
  }

  private activate({ searchID, isSaved = false }: UserSearch) {
    const touch = (searches: readonly UserSearch[]) =>
      updateSearches(searches, searchID, (search) => ({ ...search, updatedAt: new Date() }));
    userSearchesStore.update(
      setProps({ activeSearchId: searchID, isActiveSearchSaved: isSaved }),
      setProp('savedSearches', touch),
      setProp('unsavedSearches', touch),
    );
  }

  private doRecord() {
    const recordableFilters$ = mobileSearchQuery.filters$.pipe(filter(({ scope }) => isRecordable(scope)));
    recordableFilters$
      // An area that is being drawn anew is not gone yet.
      .pipe(filter(() => !mobileSearchStore.value.ui.isMapDrawing))
      .subscribe((filters) => this.updateActiveSearch(filters));
    this.store$
      .pipe(switchMap(() => recordableFilters$.pipe(take(1), takeUntil(mobileSearchService.filtersReset))))
      .subscribe((filters) => this.record(filters));
    // All filters would have to be entered again by those who reset them by mistake.
    merge(
      mobileSearchService.filtersReset,
      mobileSearchQuery.scope$.pipe(filter((scope) => !isRecordable(scope))),
    ).subscribe(() => this.clearActiveSearch());
    // What people go on to from there is a search of its own, once they look at its homes: other places, for instance, or
    // what a saved search was changed into.
    seenSearch$.subscribe(() => {
      this.store();
      mobileSearchService.updateQuery('');
    });
    foreground.onLeave(() => {
      // Whoever has deleted what was recorded has done so on purpose.
      const isRecorded = recentKey(mobileSearchStore.value.filters) === this.lastKey;
      if (isBeingChosen() && !isRecorded) this.store();
    });
    // The search service has heard this first and put the drawn area into the filters.
    mobileSearchQuery.ui.isMapDrawingFinished$.pipe(filter(Boolean)).subscribe(() => this.store());
  }

  /** Keeps a recent search in step with the filters. Saved ones stay as the user saved them. */
  private updateActiveSearch(filters: SearchFilters) {
    const active = userSearchesQuery.getActiveSearch();
    if (!active) return;
    // Of another kind of home or of other places it is another search, and this one stays as it was.
    if (!isRefined(userSearchToSearchFilters(active), filters)) {
      this.clearActiveSearch();
      return;
    }
    if (active.isSaved || isWished(userSearchesStore.value.wishes, 'save', active)) return;
    const query = toQuery(filters);
    // A longer list or another view is the same search. Each write counts the hits of all recent searches anew.
    if (serializeUserSearches(query) === serializeUserSearches(active.query)) return;
    const name = mobileFormatSearchName({ query });
    this.lastKey = recentKey(filters);
    userSearchesStore.update(
      setProp('unsavedSearches', (searches) =>
        updateSearches(searches, active.searchID, ({ metadata, ...search }) => ({
          ...search,
          query,
          updatedAt: new Date(),
          metadata: { ...metadata, name },
        })),
      ),
    );
  }

  private record(filters: SearchFilters) {
    const saved = findPresentSavedSearch();
    if (saved) {
      // Whoever looks at the filters of a saved search and changes none is still at that search. Others have come to it anew.
      if (saved.searchID !== userSearchesStore.value.activeSearchId) this.activate(saved);
      return;
    }
    const { unsavedSearches, wishes } = userSearchesStore.value;
    const query = toQuery(filters);
    const key = recentKey(filters);
    this.lastKey = key;
    // Two that differ in their order alone would look the same in all lists.
    const isSame = (search: UserSearch) => recentKeyOf(search) === key && !isWished(wishes, 'save', search);
    const held = unsavedSearches.find(isSame);
    // Filters may have made it the same as one of an earlier day.
    const others = unsavedSearches.filter((search) => search === held || !isSame(search));
    const recent: UserSearch = held ?? {
      ...createUnsavedSearch(),
      searchID: randomId(),
      query,
      metadata: { name: mobileFormatSearchName({ query }) },
    };
    const searches = held
      ? updateSearches(others, held.searchID, (search) => ({ ...search, query, updatedAt: new Date() }))
      : withoutOldest([recent, ...others]);
    userSearchesStore.update(
      setProps({
        activeSearchId: recent.searchID,
        isActiveSearchSaved: false,
        unsavedSearches: tellApart(searches, savedAsWanted(userSearchesStore.value)),
      }),
    );
  }
}

/** Tells of each search once, when its homes are on screen. Whoever has deleted it since has done so on purpose. */
const seenSearch$ = mobileSearchQuery.filters$.pipe(
  filter(() => !mobileSearchStore.value.ui.isMapDrawing),
  // A longer list is the same search.
  map((filters) => ({ ...filters, perPage: undefined })),
  distinctUntilChanged(isSameSearch),
  switchMap((search) =>
    combineLatest([
      appQuery.currentScreen$,
      mobileSearchStore.select(({ answered, filters, ui }) => {
        const seen = answered[kindInView(filters)]?.filters;
        return !ui.showFilters && isSameSearch({ ...seen, perPage: undefined }, search);
      }),
    ]).pipe(first(([screen, isSeen]) => screen === ('SearchResults' satisfies RouteName) && isSeen)),
  ),
);

const CHOOSING: readonly string[] = ['Search', 'OnboardingFlow'] satisfies RouteName[];

/** Places and filters whose homes nobody has looked at yet. */
function isBeingChosen() {
  const { filters, ui, activeFiltersCount } = mobileSearchStore.value;
  const isChoosing = ui.showFilters || CHOOSING.includes(appStore.value.currentScreen ?? '');
  return isChoosing && (hasArea(filters) || activeFiltersCount > 0);
}

function isRefined(before: Partial<SearchFilters>, now: SearchFilters) {
  return before.scope === now.scope && (!hasArea(before) || isSomeOfAreaLeft(before, now));
}

export const searchRecording = new SearchRecording();
