import {
  catchError,
  EMPTY,
  filter,
  map,
  type Observable,
  of,
  skip,
  switchMap,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { hasLocationFilter } from '@/domain/shared-utils/has-location-filter';
import { isIntersecting } from '@/domain/shared-utils/is-intersecting';
import { LOCATION_FIELDS } from '@/domain/shared-utils/tagged-fields';
import { boxOfRegion, mapBboxToRegion, mapRegionToBbox } from '@/foundation/mobile-utils/map-region';
import { setProp } from '@/state/entity-store';
import { polygonToRegion, radiusToRegion } from './area-region';
import { fetchPlacesBox } from './fetch-places-box';
import { isSameSearch } from './is-same-search';
import { mobileSearchQuery } from './mobile-search-query';
import { mobileSearchStore } from './mobile-search-store';

/** Where the search looks for homes: in the chosen places, a circle or a drawing. */
export type SearchArea = {
  /** The filters that name it. */
  readonly of: SearchFilters;
  /** Absent while it is looked up, null when it could not be had. */
  readonly box?: BoundingBox | null;
  /** The map has been there since: whoever moves it away now does so on purpose. */
  readonly isReached?: boolean;
};

/** Whoever chooses several places one after the other has them looked up once. */
const REST_MS = 350;
/** Longer than the camera needs from one place to another. */
const JOURNEY_MS = 1500;
const FAIR_PART = 0.25;
/** How many times as large as the area. */
const FAR_OUT = 4;

export function hasArea(filters: Partial<SearchFilters>): boolean {
  return Boolean(filters.radius || filters.polygon) || hasLocationFilter(filters);
}

export function isSameArea(first: Partial<SearchFilters> | undefined, second: SearchFilters): boolean {
  return isSameSearch(areaFilters(first), areaFilters(second));
}

/** Whether at least one of the places, the circle or the drawing is still among the filters. */
export function isSomeOfAreaLeft(before: Partial<SearchFilters>, now: SearchFilters): boolean {
  const names = (filters: Partial<SearchFilters>, field: (typeof LOCATION_FIELDS)[number]) =>
    (filters[field] ?? []).map((place) => (typeof place === 'string' ? place : place.name));
  const shape = ({ radius, polygon }: Partial<SearchFilters>) =>
    JSON.stringify([radius, polygon?.features.map(({ geometry }) => geometry.coordinates)]);
  return (
    LOCATION_FIELDS.some((field) => names(before, field).some((name) => names(now, field).includes(name))) ||
    (Boolean(before.radius || before.polygon) && shape(before) === shape(now))
  );
}

/** The places, the circle and the drawing among the filters. */
export function areaFilters(filters: Partial<SearchFilters> = {}): Partial<SearchFilters> {
  const places = LOCATION_FIELDS.filter((field) => filters[field]?.length).map((field) => [
    field,
    filters[field],
  ]);
  return { ...Object.fromEntries(places), radius: filters.radius, polygon: filters.polygon };
}

/**
 * Finds the box of each new area, to which the map then goes, or where it opens. What could not be found is looked for
 * again later. Homes that come soon are on no map, and an area that is being drawn anew may come back.
 */
export function findAreas(): void {
  mobileSearchStore
    .selectProps('filters', 'mapBbox')
    .pipe(
      map(({ filters }) => filters),
      filter((filters) => {
        const { area, ui } = mobileSearchStore.value;
        if (filters.scope === 'preview' || ui.isMapDrawing) return false;
        return area?.box === null || !isSameArea(area?.of, filters);
      }),
      tap((filters) => {
        const area = hasArea(filters) ? { of: filters } : undefined;
        mobileSearchStore.update(setProp('area', (held) => (isSameArea(held?.of, filters) ? held : area)));
      }),
      switchMap((filters) => (hasArea(filters) ? findBox(filters) : EMPTY)),
    )
    // The map may have been reset meanwhile.
    .subscribe((box) => mobileSearchStore.update(setProp('area', (area) => area && { ...area, box })));
}

/** Tells that the map has moved away from the chosen places. A circle or a drawing stays where it is. */
export function leftPlaces(): Observable<unknown> {
  const nextArea$ = mobileSearchStore.select(({ area }) => area?.of).pipe(skip(1));
  return mobileSearchQuery.mapBbox$.pipe(
    switchMap((mapBbox) => {
      const { area } = mobileSearchStore.value;
      if (!area?.box) return EMPTY;
      const isAway = !isInSight(area.box, mapBbox);
      const isThere = !isAway && !isFarOut(area.box, mapBbox);
      if (area.isReached || isThere) return of(isAway);
      // On its way there the map also reports earlier stops, and those that a finger makes.
      return timer(JOURNEY_MS).pipe(
        map(() => isAway),
        takeUntil(nextArea$),
      );
    }),
    tap(() => mobileSearchStore.update(setProp('area', (area) => area && { ...area, isReached: true }))),
    filter((isAway) => isAway && hasLocationFilter(mobileSearchStore.value.filters)),
  );
}

function findBox(filters: SearchFilters): Observable<BoundingBox | null> {
  if (filters.polygon) return of(boxOfRegion(polygonToRegion(filters.polygon)));
  if (filters.radius) return of(boxOfRegion(radiusToRegion(filters.radius)));
  return timer(REST_MS).pipe(
    switchMap(() => fetchPlacesBox(filters)),
    tap((box) => mobileSearchStore.update(setProp('filtersBbox', box))),
    catchError((error) => {
      console.warn('Failed to get bbox, due to: ', error);
      return of(null);
    }),
  );
}

/** The whole country has all places in sight before the map has set off to them. */
function isFarOut(areaBox: BoundingBox, mapBbox: BoundingBox): boolean {
  const area = mapBboxToRegion(areaBox);
  const seen = mapBboxToRegion(mapBbox);
  return (
    seen.latitudeDelta > FAR_OUT * area.latitudeDelta && seen.longitudeDelta > FAR_OUT * area.longitudeDelta
  );
}

/** As long as a fair part of the area is on the map or close to what is seen of it, or of the map within the area. */
function isInSight(areaBox: BoundingBox, mapBbox: BoundingBox): boolean {
  if (!isIntersecting(mapBbox, areaBox, 0)) return false;
  const around = mapRegionToBbox(mapBboxToRegion(mapBbox));
  return isIntersecting(around, areaBox, FAIR_PART) || isIntersecting(areaBox, mapBbox, FAIR_PART);
}
