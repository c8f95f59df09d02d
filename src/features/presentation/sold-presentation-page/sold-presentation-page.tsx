import { useEffect, useState } from 'react';
import { formatAddressMultiLine } from '@/domain/shared-formatters/format-address';
import { useViewDetailAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-view-detail-analytics';
import { TrackingPageGroup } from '@/foundation/mobile-tracking/tracking-page-group';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import type { ScreenProps } from '@/foundation/routes';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useIsSaved } from '@/ui/connected/home-card/use-is-saved';
import { AbsentHome } from '../home-page/absent-home';
import { addressLink } from '../home-page/address-link';
import { HomePage } from '../home-page/home-page';
import { PageSections } from '../home-page/page-sections';
import { useShownAddress } from '../home-page/use-shown-address';
import { useSharing } from '../presentation-hooks/use-sharing';
import { SOLD_SECTIONS } from './sold-sections';

type SoldPresentationPageProps = (ScreenProps<'sold-address'> | ScreenProps<'PresentationSoldAddress'>) & {
  /** Takes the place of the address of the route. */
  forcedAddressID?: string;
  /** Takes the place of going back. */
  customOnClose?: () => void;
};

/** A home that is not for sale, whether it was sold lately or long ago. */
export function SoldPresentationPage({
  route,
  navigation,
  forcedAddressID,
  customOnClose = navigation.goBack,
}: SoldPresentationPageProps) {
  const firstAddressID = forcedAddressID ?? route.params?.addressID ?? '';
  // The route may be given another address while it is open.
  return <SoldPage key={firstAddressID} firstAddressID={firstAddressID} onClose={customOnClose} />;
}

function SoldPage({ firstAddressID, onClose }: { firstAddressID: string; onClose: () => void }) {
  // A press on a home nearby turns this page to it.
  const [addressID, setAddressID] = useState(firstAddressID);
  const { loadedAddress, shownAddress, isLoading, tryAgain } = useShownAddress(addressID);
  const isSaved = useIsSaved(shownAddress);
  const { handleShareAdress } = useSharing();
  const { trackSectionAppearance } = useViewDetailAnalytics({ address: loadedAddress });

  useEffect(() => {
    trackSectionAppearance('previous_prices');
    trackingService.logPageGroup(TrackingPageGroup.VipSold, { addressID });
  }, [trackSectionAppearance, addressID]);

  if (!shownAddress) return <AbsentHome isLoading={isLoading} onTryAgain={tryAgain} onClose={onClose} />;
  const [road, town] = formatAddressMultiLine(shownAddress);
  return (
    <HomePage
      // Another address begins at the top.
      key={addressID}
      isFavorite={isSaved}
      summary={{ title: road, detail: town }}
      onClose={onClose}
      onShare={() => handleShareAdress(addressLink(shownAddress))}
      onToggleFavorite={() => mobileFavoritesService.toggleAddress(shownAddress)}
    >
      <PageSections
        sections={SOLD_SECTIONS}
        sectionProps={{ address: shownAddress, loadedAddress, onPressAddress: setAddressID }}
      />
    </HomePage>
  );
}
