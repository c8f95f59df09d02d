import type { CaseModel } from '@/domain/domain-cases/create-case';

export type HighlightedCasesProps = {
  highlightedCases: readonly (readonly CaseModel[])[];
  /** Of the card that it follows. */
  index: number;
  isLoading: boolean;
  containerWidth?: number;
  isFavorite: (home: CaseModel) => boolean;
  onToggleFavorite: (home: CaseModel) => void;
  onCalcMortgage?: (home: CaseModel) => void;
  onPressCard: (caseID: string) => void;
};

/** Carousels of highlighted homes between the cards of the list. */
export function HighlightedCases(_props: HighlightedCasesProps) {
  return null;
}
