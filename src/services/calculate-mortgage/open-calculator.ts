import type { CaseModel } from '@/domain/domain-cases/create-case';
import { navigate } from '@/foundation/mobile-app-state/navigation-ref';
import { calculateMortgageService } from './calculate-mortgage-service';

/** Loads the banks that lend money for such a home, and shows them. */
export function openCalculator(caseInstance: CaseModel) {
  calculateMortgageService.fetchCalculateMortgageBanks(caseInstance.addressType);
  navigate('CalculateMortgage', { caseInstance });
}
