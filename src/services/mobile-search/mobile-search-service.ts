import {
  debounceTime,
  delay,
  distinctUntilChanged,
  EMPTY,
  filter,
  first,
  forkJoin,
  map,
  merge,
  type Observable,
  of,
  Subject,
  switchMap,
  take,
  tap,
  timer,
  withLatestFrom,
} from 'rxjs';
import type { LocationSearchResult } from '@/api-client/records/location';
import { searchService } from '@/data-access/search/search-service';
import type { SearchFilters } from '@/domain/search/search-filters';
import { searchCasesPerPage } from '@/domain/shared-constants/page-sizes';
import { SearchPreviewsSortBy } from '@/domain/shared-constants/sort-by';
import { calcActiveFiltersCount } from '@/domain/shared-utils/calc-active-filters-count';
import { hasLocationFilter } from '@/domain/shared-utils/has-location-filter';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { setProp, setProps } from '@/state/entity-store';
import { isSameSearch } from './is-same-search';
import { countListed, keepListed } from './list-results';
import { MobileMapSearch } from './mobile-map-search';
import { mobileSearchQuery } from './mobile-search-query';
import type { ListResults, PerScope, SuggestionSearch } from './mobile-search-state';
import { DEFAULT_PER_PAGE } from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { NO_PREVIEWS } from './no-previews';
import { orLog } from './or-log';
import {
  hasFailed,
  isAreaSought,
  isListElsewhere,
  isSameQuestion,
  kindInView,
  openQuestion,
  QUESTION_FACTS,
  type ResultsKind,
  type SearchQuestion,
} from './search-question';

const TYPING_REST_MS = 300;
const MIN_TEXT_LENGTH = 2;
/** The map reports every stop of a finger; only the place where it comes to rest is worth a search. */
const MAP_REST_MS = 350;
/** A backend that does not tell where the places lie by then must not keep their homes back. */
const PATIENCE_MS = 1500;

/**
 * Runs the searches that follow from the filters and the map, for as long as the app runs.
 *
 * Each search gives whether it could be done, when its results are in the store. A failed one is logged and leaves
 * all results as they were. Leaving its stream cancels it.
 */
export class MobileSearchService extends MobileMapSearch {
  private readonly suggestAgain$ = new Subject<void>();

  constructor() {
    super();
    // On every change they run in this order.
    this.updateActiveFiltersCount();
    this.doSuggestionsSearch();
    this.doFollowMap();
    this.tellProgress();
    this.doSearch('list');
    this.doSearch('map');
    this.doHighlightedCasesSearch();
  }

  suggestAgain(): void {
    this.suggestAgain$.next();
  }

  /** Homes for sale, and with them those that come soon: both or none. */
  searchListCases(filters: SearchFilters): Observable<boolean> {
    const previews$ = hasLocationFilter(filters, ['places', 'roads'])
      ? of(NO_PREVIEWS)
      : searchService.searchListPreviews({ ...filters, sortBy: SearchPreviewsSortBy.CreatedAt });
    return forkJoin([searchService.searchListCases(filters), previews$]).pipe(
      tap(([{ cases, totalHits }, { previews, totalHits: previewHits = 0 }]) => {
        const found = { on_market: cases, preview: previews };
        const { on_market = [] } = this.showList(filters, found, {
          on_market: totalHits,
          preview: previewHits,
        });
        if (on_market.length > 0) searchService.upsertSearchResults(filters, [...on_market], totalHits);
      }),
      orLog('Failed to search cases due to:'),
    );
  }

  searchListRentals(filters: SearchFilters): Observable<boolean> {
    return searchService.searchListRentals(filters).pipe(
      tap(({ cases, totalHits = 0 }) => this.showList(filters, { rent: cases }, { rent: totalHits })),
      orLog('Failed to search rentals due to:'),
    );
  }

  searchListAddresses(filters: SearchFilters): Observable<boolean> {
    return searchService.searchListAddresses(filters, true).pipe(
      tap(({ addresses, totalHits = 0 }) => this.showList(filters, { sold: addresses }, { sold: totalHits })),
      orLog('Failed to search addresses due to:'),
    );
  }

  searchPreviewCases(filters: SearchFilters): Observable<boolean> {
    return searchService.searchPreviews(filters).pipe(
      tap(({ previews, totalHits = 0 }) =>
        this.showList(filters, { preview: previews }, { preview: totalHits }),
      ),
      orLog('Failed to search preview cases due to:'),
    );
  }

  searchHighlightedCases(filters: SearchFilters, count: number): Observable<boolean> {
    return searchService.searchHighlightedCases(filters, Math.min(count, searchCasesPerPage)).pipe(
      tap(({ cases }) => mobileSearchStore.update(setProp('listHighlighted', { on_market: cases }))),
      orLog('Failed to search highlighted cases due to:'),
    );
  }

  private updateActiveFiltersCount() {
    mobileSearchQuery.filters$.subscribe((filters) => {
      const count = calcActiveFiltersCount(filters, { useExtendedFilters: true });
      mobileSearchStore.update(setProp('activeFiltersCount', count));
    });
  }

  private doSuggestionsSearch() {
    const wanted = (): SuggestionSearch => {
      const { query, filters } = mobileSearchStore.value;
      return { text: query, scope: filters.scope };
    };
    // Another kind of home has other places, also for a text that stands there already.
    const changed$ = merge(mobileSearchQuery.query$, mobileSearchQuery.scope$).pipe(
      debounceTime(TYPING_REST_MS),
      map(wanted),
      distinctUntilChanged((before, now) => before.text === now.text && before.scope === now.scope),
    );
    merge(changed$, this.suggestAgain$.pipe(map(wanted)))
      .pipe(
        tap(() => this.updateLoading({ suggestions: true })),
        switchMap((search) =>
          this.searchSuggestions(search).pipe(map((isDone) => ({ ...search, hasFailed: !isDone }))),
        ),
      )
      .subscribe((search) => {
        mobileSearchStore.update(setProp('lastSuggested', search));
        this.updateLoading({ suggestions: false });
      });
  }

  private searchSuggestions({ text, scope }: SuggestionSearch): Observable<boolean> {
    const keep = (suggestions: PerScope<LocationSearchResult>) =>
      mobileSearchStore.update(setProp('suggestions', (held) => ({ ...held, ...suggestions })));

    // Those that are left from an earlier visit belong to another text.
    if (scope !== mobileSearchStore.value.lastSuggested.scope) keep({ [scope]: {} });
    if (text.length < MIN_TEXT_LENGTH) {
      keep({ [scope]: {} });
      return of(true);
    }
    if (scope === 'on_market') {
      return searchService.searchCasesByLocations(text).pipe(
        tap((answer) => keep({ on_market: answer })),
        orLog('Failed to search cases by locations due to:'),
      );
    }
    if (scope === 'sold') {
      return searchService.searchAddressesByLocations(text).pipe(
        tap((answer) => keep({ sold: answer })),
        orLog('Failed to search addresses by locations due to:'),
      );
    }
    return searchService.searchRentalsByLocations(text).pipe(
      tap((answer) => keep({ rent: answer })),
      orLog('Failed to search rentals by locations due to:'),
    );
  }

  /** What screens are told of the search follows from its questions. */
  private tellProgress() {
    const facts$ = mobileSearchStore.selectProps(...QUESTION_FACTS);
    facts$.subscribe((facts) => {
      const hasSearchFailed = hasFailed(kindInView(facts.filters), facts);
      mobileSearchStore.update(setProps({ hasSearchFailed, isListElsewhere: isListElsewhere(facts) }));
    });
    facts$
      .pipe(
        map((facts) => openQuestion(kindInView(facts.filters), facts) !== undefined),
        distinctUntilChanged(),
        // A list that has just been drawn asks for more homes, which it may not while it waits for some.
        switchMap((isOpen) => (isOpen ? timer(0).pipe(map(() => true)) : of(false))),
      )
      .subscribe((results) => this.updateLoading({ results }));
    // Whatever is changed, what has failed before is worth another try.
    mobileSearchStore.selectProps('filters', 'mapBbox').subscribe(() => this.searchAgain());
  }

  /**
   * Searches for what the results don't answer, once they are in view. Another question ends the search for the one
   * before, a look from the list to the map and back does not.
   */
  private doSearch(kind: ResultsKind) {
    const inView$ = mobileSearchQuery.filters$.pipe(first((filters) => kindInView(filters) === kind));
    mobileSearchStore
      .selectProps(...QUESTION_FACTS)
      .pipe(
        map((facts) => openQuestion(kind, facts)),
        distinctUntilChanged(isSameQuestion),
        switchMap((question) => {
          if (!question) return EMPTY;
          // Screens often change the filters by two commands in a row, which make one search.
          return timer(0).pipe(
            switchMap(() => inView$),
            switchMap(() => (question.box ? mapRest$ : of(0))),
            switchMap(() => this.search(question)),
            filter((isDone) => !isDone),
            map(() => question),
          );
        }),
      )
      .subscribe((question) =>
        mobileSearchStore.update(setProp('failed', (failed) => ({ ...failed, [kind]: question }))),
      );
  }

  private search({ filters, box }: SearchQuestion) {
    return box ? this.searchMap(filters, box) : this.searchList(filters);
  }

  private showList(filters: SearchFilters, found: ListResults, listTotalHits: PerScope<number>): ListResults {
    this.forgetShorterList(filters);
    const { scope, perPage = 0 } = filters;
    const listResults = keepListed(mobileSearchStore.value.listResults, found);
    const count = countListed(listResults, scope);
    // The backend may have fewer to give than it counts, and odd ones are left out. The end is where the last step
    // has brought none.
    const hasMore = count > perPage - DEFAULT_PER_PAGE && count < (listTotalHits[scope] ?? 0);
    mobileSearchStore.update(
      setProps({ listResults, listTotalHits, hasMoreResults: { [scope]: hasMore } }),
      setProp('answered', (answered) => ({ ...answered, list: { filters } })),
    );
    return listResults;
  }

  /** The list holds all that the shorter one of the same search did. */
  private forgetShorterList(filters: SearchFilters) {
    const shorter = mobileSearchStore.value.answered.list?.filters;
    if (!shorter || (shorter.perPage ?? 0) >= (filters.perPage ?? 0)) return;
    if (isSameSearch({ ...shorter, perPage: filters.perPage }, filters)) {
      searchService.forgetSearchResults(shorter);
    }
  }

  private searchList(filters: SearchFilters) {
    if (filters.scope === 'on_market') return this.searchListCases(filters);
    if (filters.scope === 'rent') return this.searchListRentals(filters);
    if (filters.scope === 'preview') return this.searchPreviewCases(filters);
    return this.searchListAddresses(filters);
  }

  private doHighlightedCasesSearch() {
    const listedFilters$ = mobileSearchQuery.filters$.pipe(
      filter(({ scope, view }) => scope === 'on_market' && (view === 'list' || isTablet)),
    );
    mobileSearchQuery.listResults$
      .pipe(
        map(({ on_market: cases = [] }) => cases.length),
        filter((count) => count > 0),
        withLatestFrom(listedFilters$),
        delay(0),
        tap(() => this.updateLoading({ highlightedCases: true })),
        switchMap(([count, filters]) => this.searchHighlightedCases(filters, count)),
      )
      .subscribe(() => this.updateLoading({ highlightedCases: false }));
  }
}

const mapRest$ = mobileSearchStore.select(isAreaSought).pipe(
  switchMap((isSought) => timer(isSought ? PATIENCE_MS : MAP_REST_MS)),
  take(1),
);

export const mobileSearchService = new MobileSearchService();
