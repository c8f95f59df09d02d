import type { Bank } from '@/api-client/records/bank';
import { createStore } from '@/state/entity-store';

/** What a loan for the home costs, or what the user can afford at all. */
export type MortgageTab = 'calculate' | 'advisory';

export type CalculateMortgageState = {
  isLoading: boolean;
  activeTab: MortgageTab;
  /** Why the latest load failed. */
  error?: unknown;
};

/** The banks that lend money for a home such as the one that was asked about last. */
export const calculateMortgageStore = createStore<CalculateMortgageState, Bank>({
  name: 'calculateMortgageMobile',
  initialState: { isLoading: false, activeTab: 'calculate', error: undefined },
  idKey: 'name',
});
