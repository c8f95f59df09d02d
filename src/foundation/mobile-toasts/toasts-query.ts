import type { Observable } from 'rxjs';
import { type FlashMessage, type ToastsStore, toastsStore } from './toasts-store';

export class ToastsQuery {
  /** The newest comes first. */
  readonly toasts$: Observable<readonly FlashMessage[]>;

  constructor(store: ToastsStore) {
    this.toasts$ = store.entities$;
  }
}

export const toastsQuery = new ToastsQuery(toastsStore);
