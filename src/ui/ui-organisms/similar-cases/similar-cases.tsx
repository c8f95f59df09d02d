import { StyleSheet, View } from 'react-native';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { useDimensions } from '@/platform/device/use-dimensions';
import { SectionHeading } from '@/ui/ui-molecules/section-heading/section-heading';
import { SPACING } from '@/ui-assets/spacing';
import { CasesHorizontalList } from '../cases-horizontal-list/cases-horizontal-list';
import { useSideRoom } from '../section/use-side-room';

type SimilarCase = CaseModel & { favorite: boolean };

type SimilarCasesProps = {
  cases: readonly SimilarCase[];
  scope: MobileSearchScope;
  onFavorite: (home: CaseModel) => void;
  onOpenCase: (caseID: string) => void;
  onCalcMortgage: (home: CaseModel) => void;
};

const WIDEST_CARD = 375;
const SHARE_OF_WINDOW = 0.75;

export function SimilarCases({ cases, scope, onFavorite, onOpenCase, onCalcMortgage }: SimilarCasesProps) {
  const { width } = useDimensions('window');
  const sideRoom = useSideRoom();
  return (
    <View style={styles.section}>
      <SectionHeading title="Lignende boliger" subtitle="Se andre boliger, der matcher din søgning" />
      <View style={{ marginHorizontal: -sideRoom }}>
        <CasesHorizontalList
          sideRoom={sideRoom}
          caseEntities={cases}
          caseCardWidthFactor={Math.min(SHARE_OF_WINDOW, WIDEST_CARD / width)}
          scope={scope}
          isCaseFavorite={({ caseID }) => cases.some((home) => home.caseID === caseID && home.favorite)}
          onCasePress={({ caseID }) => onOpenCase(caseID)}
          onToggleFavorite={onFavorite}
          onCalcMortgage={onCalcMortgage}
        />
      </View>
    </View>
  );
}

export default SimilarCases;

const styles = StyleSheet.create({
  section: { gap: SPACING.lg },
});
