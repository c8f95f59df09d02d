import type { Observable } from 'rxjs';
import { type PromotionsSessionStore, promotionsSessionStore } from './promotions-session-store';

export class PromotionsSessionQuery {
  /** Empty until the session has started. */
  readonly sessionID$: Observable<string>;

  constructor(store: PromotionsSessionStore) {
    this.sessionID$ = store.select(({ sessionID }) => sessionID);
  }
}

export const promotionsSessionQuery = new PromotionsSessionQuery(promotionsSessionStore);
