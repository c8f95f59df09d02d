import {
  combineLatest,
  first,
  map,
  type Observable,
  of,
  shareReplay,
  startWith,
  switchMap,
  timer,
} from 'rxjs';
import type { BoundingBox } from '@/domain/search/search-filters';
import { mobileSearchQuery } from './mobile-search-query';
import { mobileSearchStore } from './mobile-search-store';
import { isAreaSought } from './search-question';

/** The map reports every stop of a finger; only the place where it comes to rest is worth a search. */
const MAP_REST_MS = 350;
/** A backend that does not tell where the places lie by then must not keep their homes back. */
const PATIENCE_MS = 1500;

/** Gives once when a part of the map is worth a search. */
export function mapRest(box: BoundingBox): Observable<unknown> {
  const isPartAtRest$ = box === mobileSearchStore.value.area?.box ? of(true) : isMapAtRest$;
  return combineLatest([areFiltersAtRest$, isPartAtRest$, isAreaKnown$]).pipe(
    first((all) => all.every(Boolean)),
  );
}

const areFiltersAtRest$ = isAtRest(mobileSearchQuery.filters$);
const isMapAtRest$ = isAtRest(mobileSearchQuery.mapBbox$);
/** Whether it is known where the places lie, or nobody should wait for it any longer. */
export const isAreaKnown$ = mobileSearchStore
  .select(isAreaSought)
  .pipe(switchMap((isSought) => (isSought ? soon(PATIENCE_MS) : of(true))));

function isAtRest(changes$: Observable<unknown>) {
  return changes$.pipe(
    switchMap(() => soon(MAP_REST_MS)),
    shareReplay(1),
  );
}

function soon(timeMs: number): Observable<boolean> {
  return timer(timeMs).pipe(
    map(() => true),
    startWith(false),
  );
}
