import { catchError, EMPTY, type Observable, of, ReplaySubject, switchMap, take, tap } from 'rxjs';
import { randomId } from '@/platform/random-id/random-id';
import { setProp } from '@/state/entity-store';
import { promotionsSessionStore } from './promotions-session-store';

/** Gives the id of the running session, or a new one when that has grown too old. */
export type PromotionsSessionStorageService = { getSessionID: () => Observable<string> };

/** How long a session lasts, in milliseconds. */
export const PROMOTIONS_SESSION_ID_MAX_AGE = 30 * 60 * 1000;

export class PromotionsSessionService {
  storageService?: PromotionsSessionStorageService;
  private readonly started$ = new ReplaySubject<void>(1);

  start(): void {
    this.started$.next();
    this.renewSessionID().subscribe();
  }

  /** Waits for the start. Asks the storage each time, so that an old session ends while the app stays open. */
  renewSessionID(): Observable<string> {
    return this.started$.pipe(
      take(1),
      switchMap(() => this.storageService?.getSessionID() ?? EMPTY),
      catchError((error) => {
        console.log('Failed to read the promotions session due to:', error);
        return of(promotionsSessionStore.value.sessionID || randomId());
      }),
      tap((sessionID) => promotionsSessionStore.update(setProp('sessionID', sessionID))),
    );
  }
}

export const promotionsSessionService = new PromotionsSessionService();
