import { createStore } from '@/state/entity-store';

export type SparEnergiRecommendation = {
  addressID: string;
  currentEnergyLabel: string;
  newEnergyLabel: string;
  profitableProposal: unknown;
};

/** Holds the latest recommendation only. */
export const sparEnergiStore = createStore<
  { isLoading: boolean; hasOverview: boolean },
  SparEnergiRecommendation
>({
  name: 'sparenergi',
  initialState: { isLoading: false, hasOverview: false },
  idKey: 'addressID',
});
