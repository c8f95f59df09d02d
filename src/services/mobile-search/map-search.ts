import { forkJoin, map, type Observable, of, tap } from 'rxjs';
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
import { groupPins, type PinGroup } from '@/foundation/mobile-utils/group-pins';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { setProp, setProps } from '@/state/entity-store';
import { chooseMapResultsView } from './choose-map-results-view';
import { keepListed } from './list-results';
import type { ListResults, MapPinDetail, PerScope } from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { NO_PREVIEWS } from './no-previews';
import { orLog } from './or-log';
import type { SearchQuestion } from './search-question';

// These give what the searches of the list do.

export function searchMapCases(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
  return mapService.searchCases(filters, box).pipe(
    tap(({ cases, totalHits }) => showOnMap({ filters, box }, cases, totalHits)),
    orLog('Failed to search cases due to:'),
  );
}

/** On a tablet the list stands beside the map and shows the same homes, and with them those that come soon. */
export function searchSplitViewCases(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
  const hasPreviews =
    !hasLocationFilter(filters, ['places', 'roads']) &&
    hasLocationFilter(filters, ['provinces', 'municipalities', 'cities', 'zipCodes', 'customAreas']);
  const previews$ = hasPreviews
    ? searchService.searchPreviews({ ...filters, sortBy: SearchPreviewsSortBy.CreatedAt })
    : of(NO_PREVIEWS);
  return forkJoin([mapService.searchCases(filters, box), previews$]).pipe(
    tap(([{ cases = [], totalHits = 0 }, { previews, totalHits: previewHits = 0 }]) =>
      showOnMap({ filters, box }, cases, totalHits, {
        results: { on_market: cases, preview: previews },
        hits: { on_market: totalHits, preview: previewHits },
      }),
    ),
    orLog('Failed to search cases due to:'),
  );
}

export function searchMapRentalCases(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
  return mapService.searchRentCases(filters, box).pipe(
    tap((page) => {
      const { cases, totalHits = 0 } = page;
      const results = { rent: searchService.toSearchRentalsResult(page).cases };
      const list = isTablet ? { results, hits: { rent: totalHits } } : undefined;
      showOnMap({ filters, box }, cases, totalHits, list);
    }),
    orLog('Failed to search rent cases due to:'),
  );
}

export function searchMapAddresses(filters: SearchFilters, box: BoundingBox): Observable<boolean> {
  return mapService.searchSoldAddresses(filters, box, MAP_CONSTANTS.MOBILE_MAX_PINS_ON_MAP).pipe(
    tap(({ addresses, totalHits }) => showOnMap({ filters, box }, addresses, totalHits)),
    orLog('Failed to search addresses due to:'),
  );
}

/** All of them or none, in the order of the ids. */
export function fetchMapPinsDetails(ids: readonly string[], { scope }: SearchFilters): Observable<boolean> {
  const isCase = scope === 'on_market' || scope === 'rent';
  const details = ids.map((id) => {
    const record$: Observable<object | null> = isCase
      ? casesService.fetchById(id)
      : addressesService.fetchAddressByAddressID(id);
    return record$.pipe(map((record): MapPinDetail => ({ ...record, ...salesOnMap(id), id })));
  });
  return forkJoin(details).pipe(
    tap((pins) => mobileSearchStore.update(setProp('selectedMapPins', pins))),
    orLog('Failed to fetch map pins details due to:'),
  );
}

/** Of a home that was sold several times, the card names the sale that was looked for, as its pin does. */
function salesOnMap(addressID: string) {
  const pin = mobileSearchStore.value.mapResults.sold?.flat().find(({ id }) => id === addressID);
  return pin && 'registrations' in pin ? { registrations: pin.registrations } : {};
}

/** All at once, or there would be pins for a moment where there are too many homes for them. */
function showOnMap(
  question: SearchQuestion,
  items: readonly (Case | Address)[] = [],
  hits = 0,
  list?: { results: ListResults; hits: PerScope<number> },
) {
  const { scope } = question.filters;
  const pins = groupPins(mapService.toEntities(items));
  mobileSearchStore.update(
    setProps(({ ui, listResults, answered, selectedMapPinIds }) => ({
      answered: { list: list ? question : answered.list, map: question },
      selectedMapPinIds: withLaterHomes(selectedMapPinIds, pins),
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

/** A map of many homes may not have had all of those at the pressed pin. */
function withLaterHomes(selected: readonly string[], pins: readonly PinGroup[]): readonly string[] {
  const group = pins.find((homes) => homes.some(({ id }) => id === selected[0])) ?? [];
  const later = group.map(({ id }) => id).filter((id) => !selected.includes(id));
  return later.length > 0 ? [...selected, ...later] : selected;
}
