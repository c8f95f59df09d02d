import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { RealtorExit } from '../presentation-hooks/use-realtor-exit';

/** What the sections of a home for sale or for rent are given. `useCaseAddress` finds the full address of the home. */
export type CaseSectionProps = {
  /** Until its own record has come, it holds what a list knew of it. */
  home: CaseModel;
  onExitToRealtor: (exit: RealtorExit) => void;
};
