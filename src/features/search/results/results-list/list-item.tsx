import { useNavigation } from '@react-navigation/native';
import { memo, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { presentationService } from '@/foundation/presentation-variant';
import { useCalculateMortgage } from '@/services/calculate-mortgage/use-calculate-mortgage';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useObservable } from '@/state/use-observable';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { CasePreviews } from '../carousels/case-previews';
import { HighlightedCases } from '../carousels/highlighted-cases';
import { LIST_MARGIN, LIST_WIDTH } from './list-width';
import { showComingSoon } from './show-coming-soon';

export type CaseItem = CaseModel & { favorite: boolean };

export type ListItemProps = {
  item: CaseItem;
  index: number;
  highlightedCases: readonly (readonly CaseModel[])[];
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
      <HomeForSale home={item} />
      <HighlightedHomes groups={highlightedCases} index={index} isLoading={isLoadingHighlightedCases} />
      <ComingHomes groups={casePreviews} index={index} />
    </>
  );
}

/** Stays as it is while the list grows or other hearts change. */
const HomeForSale = memo(function HomeForSale({ home }: { home: CaseItem }) {
  const { navigate } = useNavigation();
  const { handleOpenCalcMortgage } = useCalculateMortgage();
  return (
    <CaseListCard
      caseEntity={home}
      isFavorite={home.favorite}
      scope="on_market"
      width={LIST_WIDTH}
      style={styles.card}
      onPress={(caseID) => navigate('PresentationOnMarketAddress', { caseID })}
      onToggleFavorite={() => mobileFavoritesService.toggleCase(home, false)}
      onCalcMortgage={() => handleOpenCalcMortgage(home)}
    />
  );
});

type HighlightedHomesProps = {
  groups: readonly (readonly CaseModel[])[];
  index: number;
  isLoading: boolean;
};

function HighlightedHomes({ groups, index, isLoading }: HighlightedHomesProps) {
  const { navigate } = useNavigation();
  const { handleOpenCalcMortgage } = useCalculateMortgage();
  const [savedIDs] = useObservable(mobileFavoritesQuery.addressIDs$);
  const open = useCallback(
    (caseID: string) => {
      presentationService.setCaseVariant('highlighted');
      navigate('PresentationOnMarketAddress', { caseID });
    },
    [navigate],
  );
  return (
    <HighlightedCases
      highlightedCases={groups}
      index={index}
      isLoading={isLoading}
      containerWidth={LIST_WIDTH}
      isFavorite={(home) => mobileFavoritesService.isCaseFavorite(savedIDs, home)}
      onToggleFavorite={toggleHighlighted}
      onCalcMortgage={handleOpenCalcMortgage}
      onPressCard={open}
    />
  );
}

const toggleHighlighted = (home: CaseModel) => mobileFavoritesService.toggleCase(home, true);

type ComingHomesProps = { groups: readonly (readonly CasePreview[])[]; index: number };

function ComingHomes({ groups, index }: ComingHomesProps) {
  const { navigate } = useNavigation();
  const [savedIDs] = useObservable(mobileFavoritesQuery.previewIDs$);
  const open = useCallback(
    ({ previewID }: CasePreview) => navigate('PresentationPreviewAddress', { previewID }),
    [navigate],
  );
  return (
    <CasePreviews
      groupedPreviews={groups}
      index={index}
      isFavorite={(preview) => mobileFavoritesService.isCasePreviewFavorite(savedIDs, preview)}
      onPress={open}
      onSeeAll={showComingSoon}
      onToggleFavorite={toggleComing}
    />
  );
}

const toggleComing = (preview: CasePreview) => mobileFavoritesService.toggleCasePreview(preview);

const styles = StyleSheet.create({
  card: { paddingHorizontal: LIST_MARGIN },
});
