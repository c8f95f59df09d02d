import { StyleSheet, View } from 'react-native';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import {
  HIGHLIGHTED_CASES_POSITION_DIVISOR,
  MOBILE_HIGHLIGHTED_CASES_POSITION_START,
} from '@/domain/shared-constants/list-positions';
import { CasesCarousel } from '@/ui/ui-organisms/cases-carousel/cases-carousel';
import { SPACING } from '@/ui-assets/spacing';
import { groupAfter } from './group-after';

type HighlightedCasesProps = {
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

const SLOTS = {
  start: MOBILE_HIGHLIGHTED_CASES_POSITION_START,
  divisor: HIGHLIGHTED_CASES_POSITION_DIVISOR,
};

/** Carousels of highlighted homes between the cards of the list. */
export function HighlightedCases({ highlightedCases, index, isLoading, ...carousel }: HighlightedCasesProps) {
  const cases = groupAfter(highlightedCases, index, SLOTS);
  if (!cases) return null;
  if (isLoading) return <View style={[styles.block, styles.room]} />;
  return (
    <CasesCarousel
      // The list uses its rows again; each carousel begins at its first home.
      key={cases[0]?.caseID}
      cases={cases}
      label={`${cases.length} ${cases.length === 1 ? 'fremhævet bolig' : 'fremhævede boliger'}`}
      scope="on_market"
      style={styles.block}
      {...carousel}
    />
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 40, marginBottom: SPACING.md },
  room: { height: 568 },
});
