import { FlatList, StyleSheet, View } from 'react-native';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { useDimensions } from '@/platform/device/use-dimensions';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

type CasesHorizontalListProps = {
  caseEntities: readonly CaseModel[];
  /** The share of the window that a card takes. */
  caseCardWidthFactor?: number;
  /** Before the first card and after the last one. */
  sideRoom?: number;
  scope?: MobileSearchScope;
  isCaseFavorite: (home: CaseModel) => boolean;
  onCasePress: (home: CaseModel) => void;
  onToggleFavorite: (home: CaseModel) => void;
  onCalcMortgage?: (home: CaseModel) => void;
};

const caseKey = ({ caseID }: CaseModel) => caseID;

/** Homes for sale or for rent, side by side. */
export function CasesHorizontalList({
  caseEntities,
  caseCardWidthFactor = 0.75,
  sideRoom = SPACING.lg,
  scope,
  isCaseFavorite,
  onCasePress,
  onToggleFavorite,
  onCalcMortgage,
}: CasesHorizontalListProps) {
  const cardWidth = useDimensions('window').width * caseCardWidthFactor;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={{ paddingHorizontal: sideRoom }}
      data={caseEntities}
      keyExtractor={caseKey}
      ItemSeparatorComponent={Gap}
      renderItem={({ item: home }) => (
        <CaseListCard
          caseEntity={home}
          scope={scope}
          width={cardWidth}
          imageHeight={cardWidth / 2}
          isFavorite={isCaseFavorite(home)}
          onPress={() => onCasePress(home)}
          onToggleFavorite={() => onToggleFavorite(home)}
          onCalcMortgage={onCalcMortgage && (() => onCalcMortgage(home))}
        />
      )}
    />
  );
}

export default CasesHorizontalList;

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({
  // In a column a list would take all the height there is.
  list: { flexGrow: 0, backgroundColor: COLORS.white },
  gap: { width: SPACING.md },
});
