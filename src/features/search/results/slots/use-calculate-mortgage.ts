import type { CaseModel } from '@/domain/domain-cases/create-case';

/** Opens the calculator for a home. Without it, no card offers to calculate. */
export function useCalculateMortgage(): { handleOpenCalcMortgage?: (home: CaseModel) => void } {
  return {};
}
