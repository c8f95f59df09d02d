import { StyleSheet } from 'react-native';
import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { CasePreviews } from '../carousels/case-previews';
import { HighlightedCases } from '../carousels/highlighted-cases';
import { LIST_MARGIN, LIST_WIDTH } from './list-width';

export type ListItemProps = {
  item: Case;
  index: number;
  highlightedCases: readonly (readonly Case[])[];
  isLoadingHighlightedCases: boolean;
  casePreviews: readonly (readonly CasePreview[])[];
};

/** A home, and the carousel that may follow it. */
export function ListItemFC({
  item,
  index,
  highlightedCases,
  isLoadingHighlightedCases,
  casePreviews,
}: ListItemProps) {
  return (
    <>
      <HomeCard home={item} width={LIST_WIDTH} style={styles.card} />
      <HighlightedCases
        highlightedCases={highlightedCases}
        index={index}
        isLoading={isLoadingHighlightedCases}
        containerWidth={LIST_WIDTH}
      />
      <CasePreviews groupedPreviews={casePreviews} index={index} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: LIST_MARGIN },
});
