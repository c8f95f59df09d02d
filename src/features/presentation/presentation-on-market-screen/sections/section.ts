import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { RealtorExit } from '../../presentation-hooks/use-realtor-exit';

/**
 * What every section of the page is given. `useCaseAddress` finds the full address of the home.
 * A section that has nothing to show draws nothing at all, not even its `PageSection`.
 */
export type SectionProps = {
  /** Until its own record has come, it holds what a list knew of it. */
  home: CaseModel;
  onCalculateMortgage: () => void;
  onExitToRealtor: (exit: RealtorExit) => void;
};
