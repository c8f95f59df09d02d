import { createAddress } from '@/domain/domain-addresses/create-address';
import { createCase } from '@/domain/domain-cases/create-case';
import { useCalculateMortgage } from '@/features/presentation/calculate-mortgage/use-calculate-mortgage';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useObservable } from '@/state/use-observable';
import { AddressListCard } from '@/ui/ui-molecules/address-list-card/address-list-card';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { SPACING } from '@/ui-assets/spacing';
import { PinsPanel } from '../../search/results/results-map/pin-details/pins-panel';
import { usePinImageHeight } from '../../search/results/results-map/pin-details/use-pin-image-height';
import { mobileFavoritesQuery } from '../mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '../mobile-favorites/mobile-favorites-service';
import { openSavedAddress, openSavedCase } from './open-saved-home';
import { isForRent } from './saved-sections';
import { clearSelection } from './use-favorites-map';

const PANEL = { floatingWidth: isTablet ? 375 : undefined, onClose: clearSelection };
const CARD_STYLE = { paddingHorizontal: SPACING.lg };

/** The saved home whose pin was pressed. */
export function FavoritesMapPinDetailCarousel() {
  const imageHeight = usePinImageHeight();
  const { handleOpenCalcMortgage } = useCalculateMortgage();
  const [cases] = useObservable(mobileFavoritesQuery.selectedOnMarketMapPins$);
  const [addresses] = useObservable(mobileFavoritesQuery.selectedOffMarketMapPins$);
  const listing = cases?.[0];
  const address = addresses?.[0];
  if (listing) {
    const home = createCase(listing);
    const isRental = isForRent(listing);
    return (
      <PinsPanel key={home.caseID} {...PANEL}>
        <CaseListCard
          isFavorite
          caseEntity={home}
          scope={isRental ? 'rent' : 'on_market'}
          imageHeight={imageHeight}
          style={CARD_STYLE}
          onPress={() => openSavedCase(listing)}
          onToggleFavorite={() => mobileFavoritesService.toggleCase(listing)}
          onCalcMortgage={isRental ? undefined : () => handleOpenCalcMortgage(home)}
        />
      </PinsPanel>
    );
  }
  if (!address) return null;
  return (
    <PinsPanel key={address.addressID} {...PANEL}>
      <AddressListCard
        isFavorite
        address={createAddress({ ...address, cases: undefined })}
        imageHeight={imageHeight}
        style={CARD_STYLE}
        onPress={() => openSavedAddress(address)}
        onToggleFavorite={() => mobileFavoritesService.toggleAddress(address)}
      />
    </PinsPanel>
  );
}
