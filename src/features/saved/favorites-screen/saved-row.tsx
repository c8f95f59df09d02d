import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { createCase } from '@/domain/domain-cases/create-case';
import { useFavoritesAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-favorites-analytics';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { openSavedAddress, openSavedCase, openSavedPreview } from '@/foundation/open-saved-home';
import { useCalculateMortgage } from '@/services/calculate-mortgage/use-calculate-mortgage';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { AddressListCard } from '@/ui/ui-molecules/address-list-card/address-list-card';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { CasePreviewListCard } from '@/ui/ui-molecules/case-preview-list-card/case-preview-list-card';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';
import type { SavedRow as Row } from './saved-sections';

const CARD_WIDTH = isTablet ? 375 : undefined;

/** A title of the list, or a saved home. */
export const SavedRow = memo(function SavedRow({ row }: { row: Row }) {
  const { handleOpenCalcMortgage } = useCalculateMortgage();
  const { trackViewFavorite } = useFavoritesAnalytics();
  const opening = (open: () => void) => () => {
    trackViewFavorite();
    open();
  };
  if (row.kind === 'title') {
    return (
      <Heading level={2} style={styles.title}>
        {row.title}
      </Heading>
    );
  }
  if (row.kind === 'preview') {
    return (
      <CasePreviewListCard
        isFavorite
        casePreview={row.home}
        width={CARD_WIDTH}
        onPress={opening(() => openSavedPreview(row.home))}
        onToggleFavorite={() => mobileFavoritesService.toggleCasePreview(row.home)}
      />
    );
  }
  if (row.kind === 'address') {
    return (
      <AddressListCard
        isFavorite
        address={createAddress({ ...row.home, cases: undefined })}
        width={CARD_WIDTH}
        onPress={opening(() => openSavedAddress(row.home))}
        onToggleFavorite={() => mobileFavoritesService.toggleAddress(row.home)}
      />
    );
  }
  const home = createCase(row.home);
  return (
    <CaseListCard
      isFavorite
      caseEntity={home}
      scope={row.scope}
      width={CARD_WIDTH}
      onPress={opening(() => openSavedCase(row.home))}
      onToggleFavorite={() => mobileFavoritesService.toggleCase(row.home)}
      onCalcMortgage={row.scope === 'on_market' ? () => handleOpenCalcMortgage(home) : undefined}
    />
  );
});

const styles = StyleSheet.create({
  title: { ...TYPE.title, fontWeight: 'bold', color: COLORS.content.primary },
});
