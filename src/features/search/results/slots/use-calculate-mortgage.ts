import { useNavigation } from '@react-navigation/native';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { hasScreen } from '@/foundation/screens-to-come';

/** Opens the calculator for a home. Without it, no card offers to calculate. */
export function useCalculateMortgage(): { handleOpenCalcMortgage?: (home: CaseModel) => void } {
  const { navigate } = useNavigation();
  if (!hasScreen('CalculateMortgage')) return {};
  return { handleOpenCalcMortgage: (caseInstance) => navigate('CalculateMortgage', { caseInstance }) };
}
