import { toastsStore } from './toasts-store';

export class ToastsQuery {
  /** The newest comes first. */
  readonly toasts$ = toastsStore.entities$;
}

export const toastsQuery = new ToastsQuery();
