import {
  combineLatest,
  debounceTime,
  EMPTY,
  filter,
  forkJoin,
  map,
  merge,
  type Observable,
  of,
  shareReplay,
  skip,
  switchMap,
  takeUntil,
  tap,
} from 'rxjs';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import { addressesService } from '@/data-access/addresses/addresses-service';
import { casesService } from '@/data-access/cases/cases-service';
import { mapService } from '@/data-access/search/map-service';
import { searchService } from '@/data-access/search/search-service';
import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { SearchPreviewsSortBy } from '@/domain/shared-constants/sort-by';
import { hasLocationFilter } from '@/domain/shared-utils/has-location-filter';
import { groupPins } from '@/foundation/mobile-hooks/group-pins';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { setProp, setProps } from '@/state/entity-store';
import { chooseMapResultsView } from './choose-map-results-view';
import { ChosenPlaces } from './chosen-places';
import { drawnArea } from './drawn-area';
import { LastSearch } from './last-search';
import { keepListed } from './list-results';
import { ListedSearch } from './listed-search';
import { MobileSearchCommands } from './mobile-search-commands';
import { mobileSearchQuery } from './mobile-search-query';
import type { ListResults, MapPinDetail, PerScope } from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { NO_PREVIEWS } from './no-previews';
import { orLog } from './or-log';
import { SearchProgress } from './search-progress';

// The map reports every stop of a finger; only the place where it comes to rest is worth a search.
const MAP_REST_MS = 350;

/** The half of the search service that looks for homes where the map is. */
export class MobileMapSearch extends MobileSearchCommands {
  protected readonly progress = new SearchProgress();
  protected readonly listed = new ListedSearch();
  protected readonly lastListSearch = new LastSearch();
  protected readonly lastMapSearch = new LastSearch();
  private readonly lastSearchWithPins = new LastSearch();
  private readonly places = new ChosenPlaces();
  /** The area, such as that of a saved search, at the start of a drawing. */
  private polygonBefore: SearchFilters['polygon'];
  /** What a drawing took the place of. */
  private replacedByDrawing?: { polygon: SearchFilters['polygon']; filters: SearchFilters };

  /** Whether `filtersBbox` is that of the chosen places. On the way to new ones it is still that of others. */
  hasFoundPlaces(): boolean {
    return this.places.areFound();
  }

  /** From then on, whoever moves the map away from the chosen places does so on purpose. */
  hasReachedPlaces(): boolean {
    return this.places.areReached();
  }

  /** The same search runs anew on the fresh map, which has to find its places again. */
  override resetMap(): void {
    this.lastMapSearch.forget();
    this.places.forget();
    super.resetMap();
  }

  override startMapDraw(): void {
    this.polygonBefore = mobileSearchStore.value.filters.polygon;
    super.startMapDraw();
  }

  /** Brings back the area that was to be drawn anew. */
  cancelMapDraw(): void {
    this.resetMapDraw(this.polygonBefore);
  }

  override resetMapDraw(polygon?: SearchFilters['polygon']): void {
    const { filters, ui } = mobileSearchStore.value;
    // A drawing starts by clearing the map. When nothing comes of it, the search from before has to fill it again.
    if (!filters.polygon && (ui.isMapDrawing || ui.isMapDrawingFinished)) this.lastMapSearch.forget();
    super.resetMapDraw(polygon);
  }

  /** Unlike a reset, it brings back where the search was before. */
  deleteMapDraw(): void {
    const { polygon, filters } = this.replacedByDrawing ?? {};
    if (filters && polygon === mobileSearchStore.value.filters.polygon) {
      const { provinces, municipalities, cities, zipCodes, places, roads, customAreas, radius } = filters;
      const area = { provinces, municipalities, cities, zipCodes, places, roads, customAreas, radius };
      mobileSearchStore.update(
        setProp('filters', (present) => ({ ...present, ...area, polygon: undefined })),
      );
    }
    this.resetMapDraw();
  }

  searchMapCases(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
    return mapService.searchCases(filters, box).pipe(
      tap(({ cases, totalHits }) => this.showOnMap('on_market', cases, totalHits)),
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
        this.showOnMap('on_market', cases, totalHits, {
          filters,
          results: { on_market: cases, preview: previews },
          hits: { on_market: totalHits, preview: previewHits },
        }),
      ),
      orLog('Failed to search cases due to:'),
    );
  }

  searchMapRentalCases(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
    return mapService.searchRentCases(filters, box).pipe(
      tap((page) => {
        const { cases, totalHits = 0 } = page;
        const results = { rent: searchService.toSearchRentalsResult(page).cases };
        const list = isTablet ? { filters, results, hits: { rent: totalHits } } : undefined;
        this.showOnMap('rent', cases, totalHits, list);
      }),
      orLog('Failed to search rent cases due to:'),
    );
  }

  searchMapAddresses(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
    return mapService.searchSoldAddresses(filters, box, MAP_CONSTANTS.MOBILE_MAX_PINS_ON_MAP).pipe(
      tap(({ addresses, totalHits }) => this.showOnMap('sold', addresses, totalHits)),
      orLog('Failed to search addresses due to:'),
    );
  }

  updateMapResultsView(hits: number, items: readonly (Case | Address)[]): void {
    const groups = groupPins(mapService.toEntities(items));
    this.updateUI({ mapResultsView: chooseMapResultsView(hits, groups.length) });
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

  protected doMapSearch() {
    const mapFilters$ = mobileSearchQuery.filters$.pipe(
      filter(({ scope, view }) => Boolean(scope) && view === 'map'),
      tap(() => isTablet && this.listed.compare()),
      filter((filters) => this.lastMapSearch.isNew(filters)),
      tap((filters) => {
        this.updateMapTilesUrl(filters);
        // The same search may run again after a failure, while somebody looks at its homes.
        if (this.lastSearchWithPins.isNew(filters)) this.resetSelectedMapPins();
      }),
      shareReplay(1),
    );
    this.places.follow(mapFilters$.pipe(debounceTime(MAP_REST_MS)));
    // Whichever moved last is where the user looks, or is about to.
    const box$ = merge(this.places.mapBox$, mobileSearchQuery.filtersBbox$);
    combineLatest([mapFilters$, box$])
      .pipe(
        debounceTime(MAP_REST_MS),
        tap(() => this.progress.start('map')),
        switchMap(([filters, box]) =>
          this.places
            .whenFound(filters, () => this.searchMap(filters, box))
            .pipe(
              tap((isDone) => !isDone && this.lastMapSearch.forget(filters)),
              // The homes of another search must not pass for those of the present one.
              takeUntil(mapFilters$.pipe(skip(1))),
            ),
        ),
      )
      .subscribe((isDone) => this.progress.end('map', isDone));

    this.doFetchMapPinsDetails();
    // Whoever moves the map away from the chosen places wants to see what is there instead.
    this.places.left$.subscribe(() => this.resetAreaFilters());
    this.doFinishDrawing();
  }

  private searchMap(filters: SearchFilters, box: BoundingBox) {
    if (filters.scope === 'on_market') {
      return isTablet ? this.searchSplitViewCases(filters, box) : this.searchMapCases(filters, box);
    }
    if (filters.scope === 'rent') return this.searchMapRentalCases(filters, box);
    return this.searchMapAddresses(filters, box);
  }

  /** All at once, or there would be pins for a moment where there are too many homes for them. */
  private showOnMap(
    scope: SearchFilters['scope'],
    items: readonly (Case | Address)[] = [],
    hits = 0,
    list?: { filters: SearchFilters; results: ListResults; hits: PerScope<number> },
  ) {
    // Homes would lie in the way of the finger. After the drawing there is another search.
    if (mobileSearchStore.value.ui.isMapDrawing) return;
    const pins = groupPins(mapService.toEntities(items));
    mobileSearchStore.update(
      setProps(({ ui, listResults }) => ({
        mapResults: { [scope]: pins },
        mapTotalHits: { [scope]: hits },
        ui: { ...ui, mapResultsView: chooseMapResultsView(hits, pins.length) },
        ...(list && {
          listResults: keepListed(listResults, list.results),
          listTotalHits: list.hits,
          hasMoreResults: Object.fromEntries(Object.keys(list.hits).map((kind) => [kind, false])),
        }),
      })),
    );
    if (list) {
      this.listed.set(list.filters);
      // Its homes have just been replaced.
      this.lastListSearch.forget();
    }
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

  private doFinishDrawing() {
    mobileSearchQuery.ui.isMapDrawingFinished$.pipe(filter(Boolean)).subscribe(() => {
      const { filters, drawCoordinates } = mobileSearchStore.value;
      const polygon = drawnArea(drawCoordinates ?? []);
      if (!polygon) {
        // Whoever listens after this service never hears that a drawing was finished.
        this.cancelMapDraw();
        return;
      }
      this.replacedByDrawing = { polygon, filters };
      this.resetSearchTags();
      this.updateFilters({ polygon });
    });
  }
}
