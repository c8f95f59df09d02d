import { StyleSheet, View } from 'react-native';
import type { Case } from '@/api-client/records/case';
import {
  HIGHLIGHTED_CASES_POSITION_DIVISOR,
  MOBILE_HIGHLIGHTED_CASES_POSITION_START,
} from '@/domain/shared-constants/list-positions';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { CardPages } from '@/ui/ui-organisms/card-pages/card-pages';
import { SPACING } from '@/ui-assets/spacing';
import { groupAfter } from './group-after';

type HighlightedCasesProps = {
  highlightedCases: readonly (readonly Case[])[];
  /** Of the card that it follows. */
  index: number;
  isLoading: boolean;
  containerWidth?: number;
};

const SLOTS = {
  start: MOBILE_HIGHLIGHTED_CASES_POSITION_START,
  divisor: HIGHLIGHTED_CASES_POSITION_DIVISOR,
};

const caseKey = ({ caseID }: Case) => caseID;

/** Carousels of highlighted homes between the cards of the list. */
export function HighlightedCases({
  highlightedCases,
  index,
  isLoading,
  containerWidth,
}: HighlightedCasesProps) {
  const cases = groupAfter(highlightedCases, index, SLOTS);
  if (!cases) return null;
  if (isLoading) return <View style={[styles.block, styles.room]} />;
  return (
    <CardPages
      // The list uses its rows again; each carousel begins at its first home.
      key={cases[0]?.caseID}
      homes={cases}
      keyOf={caseKey}
      label={`${cases.length} ${cases.length === 1 ? 'fremhævet bolig' : 'fremhævede boliger'}`}
      style={styles.block}
      containerWidth={containerWidth}
      renderCard={(home, size) => <HomeCard {...size} home={home} variant="highlighted" />}
    />
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 40, marginBottom: SPACING.md },
  room: { height: 568 },
});
