import { useCallback } from 'react';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { openCalculator } from './open-calculator';

/** Opens the calculator from a card, a list or a map, and tells from which. */
export function useCalculateMortgage({ trackingVariation = 'list view' } = {}) {
  const handleOpenCalcMortgage = useCallback(
    (caseInstance?: CaseModel) => {
      if (!caseInstance) return;
      trackingService.logEvent('calculator', { type: 'open', variation: trackingVariation });
      openCalculator(caseInstance);
    },
    [trackingVariation],
  );
  return { handleOpenCalcMortgage };
}
