import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import { createCase } from '@/domain/domain-cases/create-case';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { openSavedCase, openSavedPreview } from '@/foundation/open-saved-home';
import { useCalculateMortgage } from '@/services/calculate-mortgage/use-calculate-mortgage';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useObservable } from '@/state/use-observable';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { CasePreviewListCard } from '@/ui/ui-molecules/case-preview-list-card/case-preview-list-card';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';
import { scopeOf } from './scope-of';
import type { SearchRow } from './search-rows';

export const CARD_WIDTH = isTablet ? 375 : undefined;

export const SearchListRow = memo(function SearchListRow({ row }: { row: SearchRow }) {
  if (row.kind === 'title') {
    return (
      <Heading level={2} style={styles.title}>
        {row.title}
      </Heading>
    );
  }
  return row.kind === 'case' ? <HomeRow home={row.home} /> : <PreviewRow home={row.home} />;
});

function HomeRow({ home }: { home: Case }) {
  const { handleOpenCalcMortgage } = useCalculateMortgage();
  const [savedIDs] = useObservable(mobileFavoritesQuery.addressIDs$);
  const model = createCase(home);
  const scope = scopeOf(home);
  return (
    <CaseListCard
      caseEntity={model}
      scope={scope}
      width={CARD_WIDTH}
      isFavorite={mobileFavoritesService.isCaseFavorite(savedIDs, home)}
      onPress={() => openSavedCase(home)}
      onToggleFavorite={() => mobileFavoritesService.toggleCase(home)}
      onCalcMortgage={scope === 'on_market' ? () => handleOpenCalcMortgage(model) : undefined}
    />
  );
}

function PreviewRow({ home }: { home: CasePreview }) {
  const [savedIDs] = useObservable(mobileFavoritesQuery.previewIDs$);
  return (
    <CasePreviewListCard
      casePreview={home}
      width={CARD_WIDTH}
      isFavorite={mobileFavoritesService.isCasePreviewFavorite(savedIDs, home)}
      onPress={() => openSavedPreview(home)}
      onToggleFavorite={() => mobileFavoritesService.toggleCasePreview(home)}
    />
  );
}

const styles = StyleSheet.create({
  title: { ...TYPE.title, fontWeight: 'bold', color: COLORS.content.primary },
});
