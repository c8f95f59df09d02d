import {
  catchError,
  EMPTY,
  filter,
  map,
  merge,
  type Observable,
  of,
  Subject,
  share,
  skip,
  switchMap,
  take,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import { bboxService } from '@/data-access/search/bbox-service';
import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { isIntersecting } from '@/domain/shared-utils/is-intersecting';
import type { BboxRequest } from '@/domain/shared-utils/search-filters-to-bbox-request';
import { setProp } from '@/state/entity-store';
import { mobileSearchQuery } from './mobile-search-query';
import { mobileSearchStore } from './mobile-search-store';
import { areSamePlaces, placesToLookUp } from './places-to-look-up';

/** Longer than the camera needs from one place to another. */
const JOURNEY_MS = 1500;
/** The share of the chosen places that must be in sight for them to stay chosen. */
const PLACES_IN_SIGHT = 0.25;

type LookUp = {
  places: BboxRequest;
  outcome?: 'found' | 'failed';
  /** Whether they have been in sight since. */
  isReached?: boolean;
};

/** Finds out where the chosen places lie, so that the map can go there, and knows whether it has. */
export class ChosenPlaces {
  private lookUp?: LookUp;
  private readonly failed$ = new Subject<void>();
  private readonly again$ = new Subject<BboxRequest>();

  /**
   * Where the map has come to rest. On its way to chosen places it also reports earlier stops, and those that a finger
   * makes. They count when it stays there, unless it sets off for other places first.
   */
  readonly mapBox$ = mobileSearchQuery.mapBbox$.pipe(
    switchMap((box) => {
      const { lookUp } = this;
      if (!lookUp || !this.areFound()) return of(box);
      lookUp.isReached ||= areInSight(box);
      if (lookUp.isReached) return of(box);
      return timer(JOURNEY_MS).pipe(
        map(() => box),
        takeUntil(mobileSearchQuery.filtersBbox$.pipe(skip(1))),
      );
    }),
    share(),
  );

  /** Tells that the map has moved away from them. */
  readonly left$ = this.mapBox$.pipe(filter((box) => this.areFound() && !areInSight(box)));

  /** Whether `filtersBbox` is theirs. On the way to new ones it is still that of others. */
  areFound(): boolean {
    return this.lookUpOf(placesToLookUp(mobileSearchStore.value.filters))?.outcome === 'found';
  }

  areReached(): boolean {
    return this.areFound() && Boolean(this.lookUp?.isReached);
  }

  forget(): void {
    this.lookUp = undefined;
  }

  follow(filters$: Observable<SearchFilters>): void {
    const chosen$ = filters$.pipe(
      map(placesToLookUp),
      filter((places) => !areSamePlaces(this.lookUp?.places, places)),
    );
    merge(chosen$, this.again$)
      .pipe(
        tap((places) => {
          this.lookUp = places && { places };
        }),
        switchMap((places) => (places ? this.find(places) : EMPTY)),
      )
      .subscribe();
  }

  /**
   * Until they are found, the map is still elsewhere, and has none of their homes there. Their box starts a search of
   * its own.
   */
  whenFound(filters: SearchFilters, search: () => Observable<boolean>): Observable<boolean> {
    const places = placesToLookUp(filters);
    const outcome = this.lookUpOf(places)?.outcome;
    if (!places || outcome === 'found') return search();
    if (outcome === 'failed') this.again$.next(places);
    return this.failed$.pipe(
      take(1),
      map(() => false),
    );
  }

  private find(places: BboxRequest) {
    return bboxService.fetchBbox(places).pipe(
      tap((box) => {
        // The map may have been reset meanwhile.
        if (this.lookUp?.places !== places) return;
        this.lookUp = { places, outcome: 'found' };
        // Not every place is on the backend's map. Then its homes may be anywhere.
        const filtersBbox: BoundingBox = box.length === 4 ? box : [...MAP_CONSTANTS.DEFAULT_BOUNDING_BOX];
        mobileSearchStore.update(setProp('filtersBbox', filtersBbox));
      }),
      catchError((error) => {
        console.warn('Failed to get bbox, due to: ', error);
        if (this.lookUp?.places === places) {
          this.lookUp = { places, outcome: 'failed' };
          this.failed$.next();
        }
        return EMPTY;
      }),
    );
  }

  private lookUpOf(places?: BboxRequest): LookUp | undefined {
    return places && areSamePlaces(this.lookUp?.places, places) ? this.lookUp : undefined;
  }
}

function areInSight(mapBbox: BoundingBox) {
  return isIntersecting(mapBbox, mobileSearchStore.value.filtersBbox, PLACES_IN_SIGHT);
}
