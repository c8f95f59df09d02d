import {
  concatMap,
  defer,
  filter,
  finalize,
  merge,
  type Observable,
  Subject,
  startWith,
  switchMap,
  takeUntil,
  tap,
} from 'rxjs';
import type { KnownConsent, UserProfile } from '@/api-client/records/user';
import { type ConsentWish, keepWishes, leftWishes$, settleWishes } from '@/data-access/user/open-wishes';
import { signedOut$, whileSignedIn } from '@/data-access/user/user-session';
import { usersService } from '@/data-access/user/users-service';
import { appReturned$ } from '@/data-access/utils/app-returned';
import { logFailure } from '@/data-access/utils/log-failure';
import { unlessDone } from '@/data-access/utils/unless-done';
import { whenConnected } from '@/data-access/utils/when-connected';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { untilAnswered } from '@/foundation/mobile-app-state/until-answered';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import type { RouteName } from '@/foundation/routes';
import { setProp } from '@/state/entity-store';
import { authStore } from './auth-store';

type ConsentChange = KnownConsent & { isSuccessTold: boolean };

const CONSENT_SCREEN: RouteName = 'MoreConsent';
const NOT_UPDATED = { title: 'Fejl', message: 'Kunne ikke opdatere samtykke!' };

/** Keeps the consents of the signed-in user fresh, and sees to what they change. */
class Consents {
  private readonly change$ = new Subject<ConsentChange>();

  constructor() {
    this.doFetch();
    this.doChange();
  }

  change(change: ConsentChange): void {
    authStore.update(setProp('consentsUnderWay', (held) => [...held, change]));
    keepWishes(wishesOf(change));
    this.change$.next(change);
  }

  private doFetch() {
    const fetch = () =>
      usersService.getUser().pipe(
        tap({
          error: (error) => console.log('[doFetchUserConsent()] Error fetching user consent', error),
        }),
      );
    whileSignedIn(() =>
      // At the sign-in, and again where people look at it: another device may have changed it since.
      merge(appQuery.currentScreen$.pipe(filter((screen) => screen === CONSENT_SCREEN)), appReturned$).pipe(
        whenConnected,
        startWith(undefined),
        switchMap(() => untilAnswered(fetch)),
      ),
    ).subscribe();
  }

  private doChange() {
    this.change$
      .pipe(concatMap((change) => this.send(change).pipe(finalize(() => this.settle(change)))))
      .subscribe();
    leftWishes$
      .pipe(filter((wish) => wish.kind === 'consent'))
      .subscribe(({ id, isWanted }) => this.change({ [id]: isWanted, isSuccessTold: false }));
  }

  /**
   * One after the other, each upon what the backend has: it takes both consents at once, and the other one may have been
   * changed on another device. One that the profile does not tell of is left out, or it would be withdrawn.
   */
  private send({ isSuccessTold, ...change }: ConsentChange): Observable<unknown> {
    return defer(() => usersService.getUser()).pipe(
      // A double tap asks twice for the same.
      filter((profile) => !hasConsent(profile, change)),
      switchMap(({ consent }) =>
        usersService.updateUser({ consent: { ...consent, ...change } }).pipe(
          unlessDone(
            () => usersService.getUser(),
            (profile) => hasConsent(profile, change),
          ),
        ),
      ),
      // What one user asked for is never sent for the next one.
      takeUntil(signedOut$),
      tap(() => {
        if (isSuccessTold) toastsService.showSuccess({ title: 'Samtykke opdateret', message: '' });
      }),
      toastsService.tellFailure(NOT_UPDATED, Object.keys(change).join()),
      logFailure('log', '[doUpdateConsent()] Failed to update user consent due to:'),
    );
  }

  private settle(change: ConsentChange) {
    const others = authStore.value.consentsUnderWay.filter((other) => other !== change);
    authStore.update(setProp('consentsUnderWay', others));
    // What was asked twice is open until the second answer.
    settleWishes(wishesOf(change).filter(({ id }) => others.every((other) => other[id] === undefined)));
  }
}

function wishesOf(change: KnownConsent): ConsentWish[] {
  return (['searches', 'favorites'] as const).flatMap((id) => {
    const isWanted = change[id];
    return isWanted === undefined ? [] : { kind: 'consent', id, isWanted };
  });
}

function hasConsent({ consent = {} }: UserProfile, change: KnownConsent) {
  return wishesOf(change).every(({ id, isWanted }) => consent[id] === isWanted);
}

export const consents = new Consents();
