import { createStore } from '@/state/entity-store';

/** Nothing is held against the app before the first look at the parameters. */
export const remoteConfigStore = createStore({
  name: 'remoteConfig',
  initialState: { isUsingMinVersion: true, isUsingCorrectUserPoolId: true, isHighlightedCasesEnabled: true },
});
