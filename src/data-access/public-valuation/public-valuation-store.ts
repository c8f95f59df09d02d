import { createStore } from '@/state/entity-store';
import type { PublicValuationData } from './public-valuation-data';

export type PublicValuation = {
  addressID: string;
  missingValuation: boolean;
  valuationData?: PublicValuationData;
};

export const publicValuationStore = createStore<{ isLoading: boolean }, PublicValuation>({
  name: 'publicValuation',
  initialState: { isLoading: false },
  idKey: 'addressID',
});
