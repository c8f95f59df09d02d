import { StyleSheet } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { useCalculateMortgage } from '@/services/calculate-mortgage/use-calculate-mortgage';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import type { MapPinDetail } from '@/services/mobile-search/mobile-search-state';
import { useObservable } from '@/state/use-observable';
import { AddressListCard } from '@/ui/ui-molecules/address-list-card/address-list-card';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { usePinImageHeight } from '@/ui/ui-organisms/pins-panel/use-pin-image-height';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { isAddress, isCase } from './pin-kinds';
import { usePin } from './use-pin';

const ROOMY_FROM_WIDTH = 350;

/** The only home at its place. */
export function PinCard({ pin }: { pin: MapPinDetail }) {
  const { isTablet, scope, cardWidth, handleOpen } = usePin();
  const { handleOpenCalcMortgage } = useCalculateMortgage();
  const [savedIDs] = useObservable(mobileFavoritesQuery.addressIDs$);
  const isRoomy = useDimensions('window').width >= ROOMY_FROM_WIDTH;
  const imageHeight = usePinImageHeight();
  const spacing = isRoomy ? styles.roomy : styles.compact;
  const look = { width: cardWidth, style: isTablet ? styles.onTablet : [styles.onPhone, spacing] };

  if (scope === 'sold') {
    return (
      isAddress(pin) && (
        <AddressListCard address={pin} imageHeight={imageHeight} {...look} onPress={handleOpen} />
      )
    );
  }
  if ((scope !== 'on_market' && scope !== 'rent') || !isCase(pin)) return null;
  return (
    <CaseListCard
      caseEntity={pin}
      scope={scope}
      imageHeight={imageHeight}
      {...look}
      isFavorite={mobileFavoritesService.isCaseFavorite(savedIDs, pin)}
      onPress={handleOpen}
      onToggleFavorite={() => mobileFavoritesService.toggleCase(pin)}
      onCalcMortgage={() => handleOpenCalcMortgage(pin)}
    />
  );
}

const styles = StyleSheet.create({
  onTablet: { paddingHorizontal: SPACING.md },
  onPhone: { backgroundColor: COLORS.white },
  roomy: { paddingHorizontal: SPACING.lg },
  compact: { paddingHorizontal: SPACING.sm },
});
