import { firstValueFrom, from, map, type Observable, of, race, timer } from 'rxjs';
import type { RadiusFilter, SearchFilters } from '@/domain/search/search-filters';
import { FlashMessageType } from '@/domain/shared-constants/flash-message';
import { distanceBetween } from '@/domain/shared-utils/distance-between';
import { getLocationPermission } from '@/foundation/mobile-hooks/use-permissions';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { getMyLocation } from '@/foundation/mobile-utils/my-location';
import type { Position } from '@/platform/location/location';
import { setProp } from '@/state/entity-store';
import { mobileSearchStore } from './mobile-search-store';
import { updateFilters } from './update-filters';

/** After that, people see the homes around the place where they were. */
const LONGEST_MS = 5000;
/** The same place is found a little further on each time. */
const SAME_PLACE_METERS = 100;
/** Near enough for a search, and there sooner. */
const ROUGHLY = { isHighAccuracy: false, timeoutMs: LONGEST_MS, maximumAgeMs: 60_000 };

let sought: { circle: RadiusFilter; end: Promise<void> } | undefined;

/** Takes the circle that is searched to where people are now. Its homes wait for that. */
export function followPeople(): void {
  const { radius: circle } = mobileSearchStore.value.filters;
  if (circle) sought = { circle, end: moveToPeople(circle) };
}

/** Gives once when it is settled where to search. */
export function whenPlaceIsSettled({ radius }: SearchFilters): Observable<unknown> {
  return radius && radius === sought?.circle ? from(sought.end) : of(0);
}

async function moveToPeople(circle: RadiusFilter) {
  const tooLate$ = timer(LONGEST_MS).pipe(map(() => undefined));
  const position = await firstValueFrom(race(from(findPeople()), tooLate$));
  // They may have gone on to another search.
  if (mobileSearchStore.value.filters.radius !== circle) return;
  if (!position) {
    toastsService.showToast({
      type: FlashMessageType.Info,
      title: 'Vi kunne ikke finde din lokation',
      message: 'Du ser boligerne, hvor du var sidst.',
    });
  } else if (distanceBetween(toPlace(position), toPlace(circle.centerPoint)) > SAME_PLACE_METERS) {
    const radius = { ...circle, centerPoint: position };
    mobileSearchStore.update(setProp('filters', (filters) => updateFilters(filters, { radius })));
  }
}

async function findPeople() {
  return (await getLocationPermission()) === 'granted' ? getMyLocation(ROUGHLY) : undefined;
}

function toPlace({ latitude, longitude }: Position) {
  return { lat: latitude, lon: longitude };
}
