import { remoteConfigStore } from './remote-config-store';

export class RemoteConfigQuery {
  readonly isUsingMinVersion$ = remoteConfigStore.select(({ isUsingMinVersion }) => isUsingMinVersion);
  readonly isUsingCorrectUserPoolId$ = remoteConfigStore.select(
    ({ isUsingCorrectUserPoolId }) => isUsingCorrectUserPoolId,
  );
  readonly isHighlightedCasesEnabled$ = remoteConfigStore.select(
    ({ isHighlightedCasesEnabled }) => isHighlightedCasesEnabled,
  );
}

export const remoteConfigQuery = new RemoteConfigQuery();
