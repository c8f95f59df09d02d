import { promotionsSessionStore } from './promotions-session-store';

export class PromotionsSessionQuery {
  /** Empty until the session has started. */
  readonly sessionID$ = promotionsSessionStore.select(({ sessionID }) => sessionID);
}

export const promotionsSessionQuery = new PromotionsSessionQuery();
