import {
  debounceTime,
  delay,
  distinctUntilChanged,
  EMPTY,
  exhaustMap,
  filter,
  first,
  ignoreElements,
  map,
  merge,
  NEVER,
  type Observable,
  of,
  Subject,
  switchMap,
  takeUntil,
  tap,
  timer,
  withLatestFrom,
} from 'rxjs';
import { isConnected } from '@/data-access/utils/is-connected';
import { isFresh } from '@/data-access/utils/is-fresh';
import { calcActiveFiltersCount } from '@/domain/shared-utils/calc-active-filters-count';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { setProp, setProps } from '@/state/entity-store';
import { isSameSearch } from './is-same-search';
import {
  searchHighlightedCases,
  searchListAddresses,
  searchListCases,
  searchListRentals,
  searchPreviewCases,
} from './list-search';
import { MapDrawCommands } from './map-draw-commands';
import { mapRest } from './map-rest';
import {
  fetchMapPinsDetails,
  searchMapAddresses,
  searchMapCases,
  searchMapRentalCases,
  searchSplitViewCases,
} from './map-search';
import { mobileSearchQuery } from './mobile-search-query';
import type { SuggestionSearch } from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { whenPlaceIsSettled } from './present-place';
import { findAreas, leftPlaces } from './search-area';
import {
  answeredQuestion,
  hasFailed,
  isListElsewhere,
  isMapEmpty,
  isPartial,
  isSameQuestion,
  kindInView,
  openQuestion,
  QUESTION_FACTS,
  type ResultsKind,
  type SearchQuestion,
} from './search-question';
import { searchSuggestions } from './suggestions-search';

const TYPING_REST_MS = 300;

/** Runs the searches that follow from the filters and the map, for as long as the app runs. */
export class MobileSearchService extends MapDrawCommands {
  readonly searchListCases = searchListCases;
  readonly searchListRentals = searchListRentals;
  readonly searchListAddresses = searchListAddresses;
  readonly searchPreviewCases = searchPreviewCases;
  readonly searchHighlightedCases = searchHighlightedCases;
  readonly searchMapCases = searchMapCases;
  readonly searchSplitViewCases = searchSplitViewCases;
  readonly searchMapRentalCases = searchMapRentalCases;
  readonly searchMapAddresses = searchMapAddresses;
  readonly fetchMapPinsDetails = fetchMapPinsDetails;

  private readonly suggestAgain$ = new Subject<void>();
  private readonly refresh$ = new Subject<Observable<unknown>>();
  private answeredAt = 0;

  constructor() {
    super();
    // On every change they run in this order.
    this.updateActiveFiltersCount();
    this.doSuggestionsSearch();
    this.doFollowMap();
    this.doFetchMapPinsDetails();
    this.doSearchDrawnArea();
    this.tellProgress();
    this.doSearch('list');
    this.doSearch('map');
    this.doHighlightedCasesSearch();
  }

  /** Until the answer comes, the failure before is no answer to what was typed. */
  suggestAgain(): void {
    mobileSearchStore.update(setProp('lastSuggested', (last) => ({ ...last, text: '', hasFailed: false })));
    this.suggestAgain$.next();
  }

  /**
   * For people who come back to results that are out of date. These stay until newer ones are there, without a word about
   * the search. What comes after the given stream has spoken would disturb them.
   */
  refresh(disturbing$: Observable<unknown> = NEVER): void {
    if (!isFresh(this.answeredAt)) this.refresh$.next(disturbing$);
  }

  /** What is there again is also searched for again, unnoticed. */
  override returnToOnMarket(): void {
    super.returnToOnMarket();
    this.refresh$.next(NEVER);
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
          searchSuggestions(search).pipe(map((isDone) => ({ ...search, hasFailed: !isDone }))),
        ),
      )
      .subscribe((search) => {
        mobileSearchStore.update(setProp('lastSuggested', search));
        this.updateLoading({ suggestions: false });
      });
  }

  private doFollowMap() {
    mobileSearchQuery.filters$
      .pipe(filter(({ view }) => view === 'map' && !mobileSearchStore.value.ui.isMapDrawing))
      .subscribe((filters) => this.updateMapTilesUrl(filters));
    mobileSearchQuery.filters$
      .pipe(distinctUntilChanged((before, now) => before.view === now.view && isSameSearch(before, now)))
      .subscribe(() => {
        this.resetSelectedMapPins();
        if (mobileSearchStore.value.ui.isMapMenuOpen) this.updateUI({ isMapMenuOpen: false });
      });
    findAreas();
    // Whoever moves the map away from the chosen places wants to see what is there instead.
    leftPlaces().subscribe(() => this.resetAreaFilters());
  }

  private doFetchMapPinsDetails() {
    mobileSearchQuery.selectedMapPinIds$
      .pipe(
        tap((ids) => this.updateLoading({ pins: ids.length > 0 })),
        switchMap((ids) =>
          ids.length > 0 ? this.fetchMapPinsDetails(ids, mobileSearchStore.value.filters) : EMPTY,
        ),
      )
      .subscribe(() => this.updateLoading({ pins: false }));
  }

  private doSearchDrawnArea() {
    mobileSearchQuery.ui.isMapDrawingFinished$.pipe(filter(Boolean)).subscribe(() => this.searchDrawnArea());
  }

  /** What screens are told of the search follows from its questions. */
  private tellProgress() {
    const facts$ = mobileSearchStore.selectProps(...QUESTION_FACTS);
    mobileSearchStore
      .select(({ answered }) => answered)
      .subscribe(() => {
        this.answeredAt = Date.now();
      });
    facts$.subscribe((facts) => {
      const hasSearchFailed = hasFailed(kindInView(facts.filters), facts);
      mobileSearchStore.update(
        setProps((state) => ({
          hasSearchFailed,
          isListElsewhere: isListElsewhere(facts),
          isListPartial: isPartial('list', facts),
          isMapEmpty: isMapEmpty(state),
          isMapPartial: isPartial('map', facts),
        })),
      );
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
          if (!question) return this.searchUnnoticed(kind);
          // Screens often change the filters by two commands in a row, which make one search.
          return timer(0).pipe(
            switchMap(() => inView$),
            switchMap(() => whenPlaceIsSettled(question.filters)),
            switchMap(() => (question.box ? mapRest(question.box) : of(0))),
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

  private searchUnnoticed(kind: ResultsKind): Observable<never> {
    return this.refresh$.pipe(
      exhaustMap((disturbing$) => {
        const { value: state } = mobileSearchStore;
        const question = kindInView(state.filters) === kind ? answeredQuestion(kind, state) : undefined;
        if (!question) return EMPTY;
        return isConnected().pipe(
          filter(Boolean),
          switchMap(() => this.search(question)),
          takeUntil(disturbing$),
        );
      }),
      ignoreElements(),
    );
  }

  private search({ filters, box }: SearchQuestion): Observable<boolean> {
    const { scope } = filters;
    if (!box) {
      if (scope === 'on_market') return this.searchListCases(filters);
      if (scope === 'rent') return this.searchListRentals(filters);
      if (scope === 'preview') return this.searchPreviewCases(filters);
      return this.searchListAddresses(filters);
    }
    if (scope === 'rent') return this.searchMapRentalCases(filters, box);
    if (scope !== 'on_market') return this.searchMapAddresses(filters, box);
    return isTablet ? this.searchSplitViewCases(filters, box) : this.searchMapCases(filters, box);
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

export const mobileSearchService = new MobileSearchService();
