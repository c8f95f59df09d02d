import {
  catchError,
  defaultIfEmpty,
  filter,
  forkJoin,
  lastValueFrom,
  map,
  mergeMap,
  type Observable,
  of,
  Subject,
  switchMap,
  take,
  takeUntil,
  tap,
} from 'rxjs';
import type { GisPoint } from '@/api-client/records/gis-point';
import type { UserPointOfInterest } from '@/api-client/records/point-of-interest';
import { createPointsOfInterestApi } from '@/api-client/setup/factories';
import { userQuery } from '@/data-access/user/user-query';
import { oncePerSignIn, signedOut$ } from '@/data-access/user/user-session';
import { userStore } from '@/data-access/user/user-store';
import { addOnce } from '@/data-access/utils/add-once';
import { askAgain } from '@/data-access/utils/ask-again';
import { isGone } from '@/data-access/utils/is-gone';
import { logFailure } from '@/data-access/utils/log-failure';
import { requireID } from '@/data-access/utils/require-id';
import { sentRequest, sentRequestBody } from '@/data-access/utils/sent-request';
import { addEntities, deleteEntities, setProp, upsertEntities } from '@/state/entity-store';
import { keepPlacesOnDevice } from './keep-places-on-device';
import { pointsOfInterestQuery } from './points-of-interest-query';
import { type PointOfInterest, pointsOfInterestStore } from './points-of-interest-store';

type HasherFn = (text: string) => string;

/**
 * The user's own places. Those of a signed-in user live at the backend; those of anyone else stay on
 * the device until a sign-in sends them there.
 */
export class PointsOfInterestService {
  private readonly pointsOfInterestApi = createPointsOfInterestApi();

  private readonly retryPois$ = new Subject<void>();
  private hasherFn: HasherFn = (text) => text;
  /** Ends with the last of those that this device sends. */
  private sending: Promise<unknown> = Promise.resolve();

  constructor() {
    keepPlacesOnDevice()
      .catch((error) => console.warn('The places of earlier days could not be read due to:', error))
      .then(() => this.doFollowUser());
  }

  /** Makes the ids of places that only this device knows. */
  setHasherFn(hasherFn: HasherFn): void {
    this.hasherFn = hasherFn;
  }

  getPois(): Observable<UserPointOfInterest[]> {
    return this.fetchStored().pipe(
      takeUntil(signedOut$),
      // In the backend's order, or they would change places at the next start.
      tap((places) =>
        pointsOfInterestStore.update(
          deleteEntities(places.map(({ userPointOfInterestID }) => userPointOfInterestID)),
          addEntities(places),
        ),
      ),
    );
  }

  /** Asks again for the places if they did not come when the user signed in. */
  fetchMissingPois(): void {
    this.retryPois$.next();
  }

  /** Never ends: looks again whenever the places change. */
  findPointOfInterest(test: (place: PointOfInterest) => boolean): Observable<PointOfInterest | undefined> {
    return pointsOfInterestQuery.pointsOfInterest$.pipe(map((places) => places.find(test)));
  }

  /** Gives false, and adds nothing, when the backend did not take the place. */
  addPointOfInterest(name: string, location: GisPoint): Observable<boolean> {
    return this.isSignedIn().pipe(
      switchMap((isSignedIn) =>
        isSignedIn
          ? this.post(name, location).pipe(takeUntil(signedOut$))
          : of(this.createTransient(name, location)),
      ),
      tap((place) => pointsOfInterestStore.update(addEntities(place))),
      map(() => true),
      defaultIfEmpty(false),
      catchError(() => of(false)),
    );
  }

  /** The place leaves the list at once. Gives false when the backend still has it, and then it is back. */
  deletePointOfInterest(userPointOfInterestID: string): Observable<boolean> {
    const takeOff = () => pointsOfInterestStore.update(deleteEntities(userPointOfInterestID));
    return this.isSignedIn().pipe(
      switchMap((isSignedIn) => {
        const place = pointsOfInterestStore.getEntity(userPointOfInterestID);
        const username = userStore.value.user?.username;
        const isHere = !isSignedIn || place?.transient;
        takeOff();
        if (isHere) return of(true);
        return sentRequest(
          this.pointsOfInterestApi.deleteUserPointOfInterest({ userPointOfInterestID }),
        ).pipe(
          // A list that came meanwhile may still have had it.
          tap(takeOff),
          map(() => true),
          catchError((error) => {
            // On another device, for instance.
            const isDeleted = isGone(error);
            const isTheirs = userStore.value.user?.username === username;
            if (!isDeleted && place && isTheirs) pointsOfInterestStore.update(upsertEntities(place));
            return of(isDeleted);
          }),
        );
      }),
    );
  }

  updatePointOfInterest(
    userPointOfInterestID: string,
    name: string,
    location: GisPoint,
  ): Observable<boolean> {
    return sentRequest(
      this.pointsOfInterestApi.putUserPointOfInterest({
        userPointOfInterestID,
        postUserPointOfInterest: { name, location },
      }),
    ).pipe(
      tap(({ data }) =>
        pointsOfInterestStore.update(upsertEntities({ ...data.userPointOfInterest, userPointOfInterestID })),
      ),
      map(() => true),
      catchError(() => of(false)),
    );
  }

  /** Sends the places that only this device knows. Gives for each whether it is settled. */
  persistTransientPointsOfInterest(): Observable<boolean[]> {
    return this.isSignedIn().pipe(
      switchMap((isSignedIn) => {
        const places = [...pointsOfInterestStore.value.entities.values()].filter(
          ({ transient }) => transient,
        );
        if (places.length === 0 || !isSignedIn) return of(places.map(() => true));
        return forkJoin(places.map((place) => this.persist(place)));
      }),
    );
  }

  private persist(place: PointOfInterest): Observable<boolean> {
    const { userPointOfInterestID, name, location } = place;
    if (!name || !location) {
      pointsOfInterestStore.update(deleteEntities(userPointOfInterestID));
      return of(true);
    }

    const underWay: PointOfInterest = { ...place, wasSent: true };
    pointsOfInterestStore.update(
      deleteEntities(userPointOfInterestID),
      setProp('underWay', (held) => [...held, underWay]),
    );
    // One after the other: the backend keeps them as they come.
    const stored = this.sending.then(() => lastValueFrom(this.post(name, location, place.wasSent)));
    this.sending = stored.catch(() => {});
    const sent = sentRequest(stored);
    const settle = (...left: PointOfInterest[]) =>
      pointsOfInterestStore.update(
        setProp('underWay', (held) => held.filter((other) => other !== underWay)),
        addEntities(left),
      );
    // Heard even after the user has signed out again: the place exists nowhere else.
    sent.subscribe({ next: () => settle(), error: () => settle(underWay) });
    return sent.pipe(
      tap((taken) => pointsOfInterestStore.update(addEntities(taken))),
      map(() => true),
      catchError(() => of(false)),
    );
  }

  private post(name: string, location: GisPoint, wasSent = false): Observable<UserPointOfInterest> {
    const postUserPointOfInterest = { name, location };
    return addOnce({
      wasSent,
      send: () =>
        sentRequestBody(this.pointsOfInterestApi.postUserPointOfInterest({ postUserPointOfInterest })).pipe(
          map(({ userPointOfInterest }) => userPointOfInterest),
          requireID('userPointOfInterestID'),
        ),
      // The name holds the address too.
      findSent: () =>
        this.fetchStored().pipe(mergeMap((places) => places.filter((place) => place.name === name))),
    });
  }

  private fetchStored(): Observable<UserPointOfInterest[]> {
    return sentRequestBody(this.pointsOfInterestApi.getUserPointsOfInterest()).pipe(
      map((body) => body?.userPointsOfInterest ?? []),
    );
  }

  private createTransient(name: string, location: GisPoint): PointOfInterest {
    return {
      userPointOfInterestID: this.hasherFn(String(Date.now())),
      name,
      location,
      transient: true,
    };
  }

  private isSignedIn(): Observable<boolean> {
    return userQuery.user$.pipe(take(1), map(Boolean));
  }

  private doFollowUser() {
    oncePerSignIn(() => this.bringTogether(), this.retryPois$).subscribe();
    signedOut$.subscribe(() => this.keepTransientOnly());
  }

  /** Gives nothing when the backend could not tell its places, or take one that only this device knows. */
  private bringTogether(): Observable<unknown> {
    return this.persistTransientPointsOfInterest().pipe(
      switchMap((taken) => askAgain(() => this.getPois()).pipe(filter(() => !taken.includes(false)))),
      logFailure('log', 'Failed to fetch points of interest due to:'),
    );
  }

  private keepTransientOnly() {
    const stored = [...pointsOfInterestStore.value.entities.values()].filter(({ transient }) => !transient);
    pointsOfInterestStore.update(
      deleteEntities(stored.map(({ userPointOfInterestID }) => userPointOfInterestID)),
    );
  }
}

export const pointsOfInterestService = new PointsOfInterestService();
