import { calculateMortgageStore } from './calculate-mortgage-store';

export class CalculateMortgageQuery {
  readonly banks$ = calculateMortgageStore.entities$;
  readonly isLoading$ = calculateMortgageStore.select(({ isLoading }) => isLoading);
  readonly error$ = calculateMortgageStore.select(({ error }) => error);
  readonly activeTab$ = calculateMortgageStore.select(({ activeTab }) => activeTab);
}

export const calculateMortgageQuery = new CalculateMortgageQuery();
