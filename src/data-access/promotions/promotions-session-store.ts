import { createStore } from '@/state/entity-store';

export const promotionsSessionStore = createStore({
  name: 'promotionsSession',
  /** Empty until the session has started. */
  initialState: { sessionID: '' },
});
