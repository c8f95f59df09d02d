export { CalculateMortgageQuery, calculateMortgageQuery } from './calculate-mortgage-query';
export { CalculateMortgageService, calculateMortgageService } from './calculate-mortgage-service';
export {
  type CalculateMortgageState,
  calculateMortgageStore,
  type MortgageTab,
} from './calculate-mortgage-store';
export { useCalculateMortgage } from './use-calculate-mortgage';
