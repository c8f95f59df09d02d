import type { Observable } from 'rxjs';
import { type RemoteConfigStore, remoteConfigStore } from './remote-config-store';

export class RemoteConfigQuery {
  readonly isUsingMinVersion$: Observable<boolean>;
  readonly isUsingCorrectUserPoolId$: Observable<boolean>;
  readonly isHighlightedCasesEnabled$: Observable<boolean>;

  constructor(store: RemoteConfigStore) {
    this.isUsingMinVersion$ = store.select(({ isUsingMinVersion }) => isUsingMinVersion);
    this.isUsingCorrectUserPoolId$ = store.select(({ isUsingCorrectUserPoolId }) => isUsingCorrectUserPoolId);
    this.isHighlightedCasesEnabled$ = store.select(
      ({ isHighlightedCasesEnabled }) => isHighlightedCasesEnabled,
    );
  }
}

export const remoteConfigQuery = new RemoteConfigQuery(remoteConfigStore);
