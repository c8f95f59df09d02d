import {
  catchError,
  combineLatest,
  debounceTime,
  delay,
  distinctUntilChanged,
  EMPTY,
  filter,
  forkJoin,
  map,
  merge,
  type Observable,
  type OperatorFunction,
  of,
  shareReplay,
  switchMap,
  tap,
  withLatestFrom,
} from 'rxjs';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import type { LocationSearchResult } from '@/api-client/records/location';
import { addressesService } from '@/data-access/addresses/addresses-service';
import { casesService } from '@/data-access/cases/cases-service';
import { bboxService } from '@/data-access/search/bbox-service';
import { mapQuery } from '@/data-access/search/map-query';
import { mapService } from '@/data-access/search/map-service';
import type { SearchPreviewsResult } from '@/data-access/search/search-results';
import { searchService } from '@/data-access/search/search-service';
import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { searchCasesPerPage } from '@/domain/shared-constants/page-sizes';
import { SearchPreviewsSortBy } from '@/domain/shared-constants/sort-by';
import { calcActiveFiltersCount } from '@/domain/shared-utils/calc-active-filters-count';
import { hasLocationFilter } from '@/domain/shared-utils/has-location-filter';
import { isIntersecting } from '@/domain/shared-utils/is-intersecting';
import type { BboxRequest } from '@/domain/shared-utils/search-filters-to-bbox-request';
import { groupPins } from '@/foundation/mobile-hooks/group-pins';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { setProp, setProps } from '@/state/entity-store';
import { chooseMapResultsView } from './choose-map-results-view';
import { drawnArea } from './drawn-area';
import { isSameSearch, LastSearch } from './last-search';
import { countListed, keepListed } from './list-results';
import { MobileSearchCommands } from './mobile-search-commands';
import { mobileSearchQuery } from './mobile-search-query';
import type { ListResults, MapPinDetail, MobileSearchState, PerScope } from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { areSamePlaces, placesToLookUp } from './places-to-look-up';

const TYPING_REST_MS = 300;
const MIN_TEXT_LENGTH = 2;
// The map reports every stop of a finger; only the place where it comes to rest is worth a search.
const MAP_REST_MS = 350;
/** The share of the chosen places that must be in sight for them to stay chosen. */
const PLACES_IN_SIGHT = 0.25;

const NO_PREVIEWS: SearchPreviewsResult = { previews: [], totalHits: 0 };

/**
 * Runs the searches that follow from the filters and the map, for as long as the app runs.
 *
 * Each search gives whether it could be done, when its results are in the store. A failed one is logged and leaves
 * all results as they were. Leaving its stream cancels it.
 */
export class MobileSearchService extends MobileSearchCommands {
  private readonly lastListSearch = new LastSearch();
  private readonly lastMapSearch = new LastSearch();
  /** What the results in the list are about. */
  private listed?: { filters: SearchFilters; places?: BboxRequest };
  /** The places whose box was asked for last. */
  private lookedUpPlaces?: { places: BboxRequest; hasBox: boolean };

  constructor() {
    super();
    // On every change they run in this order.
    this.updateActiveFiltersCount();
    this.doSuggestionsSearch();
    this.doListSearch();
    this.doMapSearch();
    this.doHighlightedCasesSearch();
  }

  /** For a search that has failed. */
  searchAgain(): void {
    this.lastListSearch.forget();
    this.lastMapSearch.forget();
    mobileSearchStore.update(setProp('filters', (filters) => ({ ...filters })));
  }

  /** Whether `filtersBbox` is that of the chosen places. On the way to new ones it is still that of others. */
  hasFoundPlaces(): boolean {
    const { places, hasBox } = this.lookedUpPlaces ?? {};
    return Boolean(hasBox) && areSamePlaces(places, placesToLookUp(mobileSearchStore.value.filters));
  }

  /** The same search runs anew on the fresh map, which has to find its places again. */
  override resetMap(): void {
    this.lastMapSearch.forget();
    this.lookedUpPlaces = undefined;
    super.resetMap();
  }

  override resetMapDraw(): void {
    const { filters, ui } = mobileSearchStore.value;
    // A drawing starts by clearing the map. When nothing comes of it, the search from before has to fill it again.
    if (!filters.polygon && (ui.isMapDrawing || ui.isMapDrawingFinished)) this.lastMapSearch.forget();
    super.resetMapDraw();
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
        searchService.upsertSearchResults(filters, [...on_market], totalHits);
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

  searchMapCases(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
    return mapService.searchCases(filters, box).pipe(
      tap(({ cases, totalHits = 0 }) => this.showOnMap({ on_market: totalHits }, totalHits, cases)),
      orLog('Failed to search cases due to:'),
    );
  }

  /** On a tablet the list stands beside the map and shows the same homes, and with them those that come soon. */
  searchSplitViewCases(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
    const hasPreviews =
      !hasLocationFilter(filters, ['places', 'roads']) &&
      hasLocationFilter(filters, ['provinces', 'municipalities', 'cities', 'zipCodes', 'customAreas']);
    const previews$ = hasPreviews
      ? searchService.searchPreviews({ ...filters, sortBy: SearchPreviewsSortBy.CreatedAt })
      : of(NO_PREVIEWS);
    return forkJoin([mapService.searchCases(filters, box), previews$]).pipe(
      tap(([{ cases = [], totalHits = 0 }, { previews, totalHits: previewHits = 0 }]) =>
        this.showOnMap({ on_market: totalHits }, totalHits, cases, {
          listResults: { on_market: cases, preview: previews },
          listTotalHits: { on_market: totalHits, preview: previewHits },
          hasMoreResults: { on_market: false, preview: false },
        }),
      ),
      orLog('Failed to search cases due to:'),
    );
  }

  searchMapRentalCases(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
    return mapService.searchRentCases(filters, box).pipe(
      tap((page) => {
        const { cases, totalHits = 0 } = page;
        const list = {
          listResults: { rent: searchService.toSearchRentalsResult(page).cases },
          listTotalHits: { rent: totalHits },
          hasMoreResults: { rent: false },
        };
        this.showOnMap({ rent: totalHits }, totalHits, cases, isTablet ? list : {});
      }),
      orLog('Failed to search rent cases due to:'),
    );
  }

  searchMapAddresses(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
    return mapService.searchSoldAddresses(filters, box, MAP_CONSTANTS.MOBILE_MAX_PINS_ON_MAP).pipe(
      tap(({ addresses, totalHits = 0 }) => this.showOnMap({ sold: totalHits }, totalHits, addresses)),
      orLog('Failed to search addresses due to:'),
    );
  }

  updateMapResultsView(hits: number, items: readonly (Case | Address)[]): void {
    this.updateUI({ mapResultsView: this.mapResultsViewOf(hits, items) });
  }

  /** All of them or none, in the order of the ids. */
  fetchMapPinsDetails(ids: readonly string[], { scope }: SearchFilters): Observable<boolean> {
    const isCase = scope === 'on_market' || scope === 'rent';
    const details = ids.map((id) => {
      const record$: Observable<object | null> = isCase
        ? casesService.fetchById(id)
        : addressesService.fetchAddressByAddressID(id);
      return record$.pipe(map((record): MapPinDetail => ({ ...record, id })));
    });
    return forkJoin(details).pipe(
      tap((pins) => mobileSearchStore.update(setProp('selectedMapPins', pins))),
      orLog('Failed to fetch map pins details due to:'),
    );
  }

  private updateActiveFiltersCount() {
    mobileSearchQuery.filters$.subscribe((filters) => {
      const count = calcActiveFiltersCount(filters, { useExtendedFilters: true });
      mobileSearchStore.update(setProp('activeFiltersCount', count));
    });
  }

  private doSuggestionsSearch() {
    mobileSearchQuery.query$
      .pipe(
        debounceTime(TYPING_REST_MS),
        distinctUntilChanged(),
        tap(() => this.updateLoading({ suggestions: true })),
        switchMap((text) => this.searchSuggestions(text)),
      )
      .subscribe(() => this.updateLoading({ suggestions: false }));
  }

  private searchSuggestions(text: string): Observable<boolean> {
    const { scope } = mobileSearchStore.value.filters;
    const keep = (suggestions: PerScope<LocationSearchResult>) =>
      mobileSearchStore.update(setProp('suggestions', (held) => ({ ...held, ...suggestions })));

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

  private doListSearch() {
    mobileSearchQuery.filters$
      .pipe(
        filter(({ scope, view }) => Boolean(scope) && view === 'list'),
        // At once: the results may open in this very moment, and must not load pictures of other places first.
        tap((filters) => this.noteWhetherListIsElsewhere(filters)),
        // Screens often change the filters by two commands in a row, which make one search.
        debounceTime(0),
        filter((filters) => {
          const isNew = this.lastListSearch.isNew(filters);
          // The list holds what these filters find, whatever has become of a search on the map.
          if (!isNew) mobileSearchStore.update(setProp('hasSearchFailed', false));
          return isNew;
        }),
        tap(() => this.startListSearch()),
        switchMap((filters) =>
          this.searchList(filters).pipe(
            tap((isDone) => {
              if (isDone) {
                this.forgetShorterList(filters);
                this.listed = { filters, places: placesToLookUp(filters) };
              } else {
                // What failed for want of a network may be asked for again.
                this.lastListSearch.forget(filters);
              }
            }),
          ),
        ),
      )
      .subscribe((isDone) => this.endSearch(isDone));
  }

  private noteWhetherListIsElsewhere(filters: SearchFilters) {
    const isListElsewhere =
      this.listed?.filters.scope !== filters.scope ||
      !areSamePlaces(this.listed.places, placesToLookUp(filters));
    mobileSearchStore.update(setProp('isListElsewhere', isListElsewhere));
  }

  private startListSearch() {
    mobileSearchStore.update(
      setProps(({ loading }) => ({ loading: { ...loading, results: true }, hasSearchFailed: false })),
    );
  }

  private endSearch(isDone: boolean) {
    mobileSearchStore.update(
      setProps(({ loading, isListElsewhere }) => ({
        loading: { ...loading, results: false },
        hasSearchFailed: !isDone,
        isListElsewhere: isListElsewhere && !isDone,
      })),
    );
  }

  private showList(
    { scope, perPage = 0 }: SearchFilters,
    found: ListResults,
    listTotalHits: PerScope<number>,
  ): ListResults {
    const listResults = keepListed(mobileSearchStore.value.listResults, found);
    const count = countListed(listResults, scope);
    // The backend may have fewer to give than it counts. What is shorter than asked for is the end.
    const hasMore = count >= perPage && count < (listTotalHits[scope] ?? 0);
    mobileSearchStore.update(setProps({ listResults, listTotalHits, hasMoreResults: { [scope]: hasMore } }));
    return listResults;
  }

  /** The list holds all that the shorter one of the same search did. */
  private forgetShorterList(filters: SearchFilters) {
    const shorter = this.listed?.filters;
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

  private doMapSearch() {
    const mapFilters$ = mobileSearchQuery.filters$.pipe(
      filter(({ scope, view }) => Boolean(scope) && view === 'map'),
      filter((filters) => this.lastMapSearch.isNew(filters)),
      tap((filters) => {
        this.updateMapTilesUrl(filters);
        this.resetSelectedMapPins();
      }),
      shareReplay(1),
    );
    // Whichever moved last is where the user looks, or is about to.
    const box$ = merge(mobileSearchQuery.mapBbox$, mobileSearchQuery.filtersBbox$);
    combineLatest([mapFilters$, box$])
      .pipe(
        debounceTime(MAP_REST_MS),
        tap(() => this.updateLoading({ results: true })),
        switchMap(([filters, box]) =>
          this.searchMap(filters, box).pipe(
            tap((isDone) => {
              if (!isDone) this.lastMapSearch.forget(filters);
            }),
          ),
        ),
      )
      .subscribe((isDone) => this.endSearch(isDone));

    this.showPins();
    this.doFetchMapPinsDetails();
    this.doFindPlaces(mapFilters$);
    this.doLeavePlaces();
    this.doFinishDrawing();
  }

  private searchMap(filters: SearchFilters, box: BoundingBox) {
    if (filters.scope === 'on_market') {
      return isTablet ? this.searchSplitViewCases(filters, box) : this.searchMapCases(filters, box);
    }
    if (filters.scope === 'rent') return this.searchMapRentalCases(filters, box);
    return this.searchMapAddresses(filters, box);
  }

  private showOnMap(
    mapTotalHits: MobileSearchState['mapTotalHits'],
    hits: number,
    items: readonly (Case | Address)[] = [],
    list: Partial<MobileSearchState> = {},
  ) {
    const mapResultsView = this.mapResultsViewOf(hits, items);
    mobileSearchStore.update(
      setProps(({ ui }) => ({ mapTotalHits, ...list, ui: { ...ui, mapResultsView } })),
    );
  }

  private mapResultsViewOf(hits: number, items: readonly (Case | Address)[]) {
    return chooseMapResultsView(hits, groupPins(mapService.toEntities(items)).length);
  }

  private showPins() {
    mapQuery.pins$.subscribe((pins) => {
      const { scope } = mobileSearchStore.value.filters;
      mobileSearchStore.update(setProp('mapResults', { [scope]: groupPins(pins) }));
    });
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

  /** Asks where the chosen places lie, so that the map can go there. */
  private doFindPlaces(mapFilters$: Observable<SearchFilters>) {
    mapFilters$
      .pipe(
        debounceTime(MAP_REST_MS),
        map(placesToLookUp),
        filter((places) => !areSamePlaces(this.lookedUpPlaces?.places, places)),
        tap((places) => {
          this.lookedUpPlaces = places && { places, hasBox: false };
        }),
        switchMap((places) => (places ? this.findPlaces(places) : EMPTY)),
      )
      .subscribe();
  }

  private findPlaces(places: BboxRequest) {
    return bboxService.fetchBbox(places).pipe(
      tap((box) => {
        // The map may have been reset meanwhile.
        if (box.length !== 4 || this.lookedUpPlaces?.places !== places) return;
        this.lookedUpPlaces = { places, hasBox: true };
        mobileSearchStore.update(setProp('filtersBbox', box));
      }),
      catchError((error) => {
        console.warn('Failed to get bbox, due to: ', error);
        if (this.lookedUpPlaces?.places === places) this.lookedUpPlaces = undefined;
        return EMPTY;
      }),
    );
  }

  /** Whoever moves the map away from the chosen places wants to see what is there instead. */
  private doLeavePlaces() {
    mobileSearchQuery.mapBbox$.subscribe((mapBbox) => {
      const { filtersBbox } = mobileSearchStore.value;
      if (this.hasFoundPlaces() && !isIntersecting(mapBbox, filtersBbox, PLACES_IN_SIGHT)) {
        this.resetAreaFilters();
      }
    });
  }

  private doFinishDrawing() {
    mobileSearchQuery.ui.isMapDrawingFinished$.pipe(filter(Boolean)).subscribe(() => {
      const polygon = drawnArea(mobileSearchStore.value.drawCoordinates ?? []);
      if (!polygon) {
        // Whoever listens after this service never hears that a drawing was finished.
        this.resetMapDraw();
        return;
      }
      this.resetSearchTags();
      this.updateFilters({ polygon });
    });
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

/** Gives true, or writes the failure to the console and gives false. */
function orLog(message: string): OperatorFunction<unknown, boolean> {
  return (search$) =>
    search$.pipe(
      map(() => true),
      catchError((error) => {
        console.error(message, error);
        return of(false);
      }),
    );
}

export const mobileSearchService = new MobileSearchService();
