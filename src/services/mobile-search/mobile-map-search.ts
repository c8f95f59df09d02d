import {
  distinctUntilChanged,
  EMPTY,
  filter,
  forkJoin,
  map,
  type Observable,
  of,
  switchMap,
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
import { drawnArea } from './drawn-area';
import { isSameSearch } from './is-same-search';
import { keepListed } from './list-results';
import { MobileSearchCommands } from './mobile-search-commands';
import { mobileSearchQuery } from './mobile-search-query';
import type { ListResults, MapPinDetail, PerScope } from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { NO_PREVIEWS } from './no-previews';
import { orLog } from './or-log';
import { findAreas, leftArea } from './search-area';
import type { SearchQuestion } from './search-question';

/** The half of the search service that looks for homes where the map is. */
export class MobileMapSearch extends MobileSearchCommands {
  /** The area, such as that of a saved search, at the start of a drawing. */
  private polygonBefore: SearchFilters['polygon'];
  /** What a drawing took the place of. */
  private replacedByDrawing?: { polygon: SearchFilters['polygon']; filters: SearchFilters };

  override startMapDraw(): void {
    this.polygonBefore = mobileSearchStore.value.filters.polygon;
    super.startMapDraw();
  }

  /** Brings back the area that was to be drawn anew. */
  cancelMapDraw(): void {
    this.resetMapDraw(this.polygonBefore);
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
      tap(({ cases, totalHits }) => this.showOnMap({ filters, box }, cases, totalHits)),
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
        this.showOnMap({ filters, box }, cases, totalHits, {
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
        const list = isTablet ? { results, hits: { rent: totalHits } } : undefined;
        this.showOnMap({ filters, box }, cases, totalHits, list);
      }),
      orLog('Failed to search rent cases due to:'),
    );
  }

  searchMapAddresses(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
    return mapService.searchSoldAddresses(filters, box, MAP_CONSTANTS.MOBILE_MAX_PINS_ON_MAP).pipe(
      tap(({ addresses, totalHits }) => this.showOnMap({ filters, box }, addresses, totalHits)),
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

  protected doFollowMap() {
    const mapFilters$ = mobileSearchQuery.filters$.pipe(
      filter(({ view }) => view === 'map' && !mobileSearchStore.value.ui.isMapDrawing),
      tap((filters) => this.updateMapTilesUrl(filters)),
    );
    mapFilters$.pipe(distinctUntilChanged(isSameSearch)).subscribe(() => this.resetSelectedMapPins());
    findAreas();
    // Whoever moves the map away from the chosen places wants to see what is there instead.
    leftArea().subscribe(() => this.resetAreaFilters());
    this.doFetchMapPinsDetails();
    this.doFinishDrawing();
  }

  protected searchMap(filters: SearchFilters, box: BoundingBox) {
    if (filters.scope === 'on_market') {
      return isTablet ? this.searchSplitViewCases(filters, box) : this.searchMapCases(filters, box);
    }
    if (filters.scope === 'rent') return this.searchMapRentalCases(filters, box);
    return this.searchMapAddresses(filters, box);
  }

  /** All at once, or there would be pins for a moment where there are too many homes for them. */
  private showOnMap(
    question: SearchQuestion,
    items: readonly (Case | Address)[] = [],
    hits = 0,
    list?: { results: ListResults; hits: PerScope<number> },
  ) {
    const { scope } = question.filters;
    const pins = groupPins(mapService.toEntities(items));
    mobileSearchStore.update(
      setProps(({ ui, listResults, answered }) => ({
        answered: { list: list ? question : answered.list, map: question },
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
