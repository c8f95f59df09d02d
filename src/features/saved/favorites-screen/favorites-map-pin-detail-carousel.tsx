import type { SavedAddress } from '@/data-access/user/favorite';
import type { SavedCase } from '@/data-access/user/saved-home-lists';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { useStored } from '@/state/use-stored';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { PinCardRow } from '@/ui/ui-organisms/pins-panel/pin-card-row';
import { PinsPanel } from '@/ui/ui-organisms/pins-panel/pins-panel';
import { usePinImageHeight } from '@/ui/ui-organisms/pins-panel/use-pin-image-height';
import { SPACING } from '@/ui-assets/spacing';

const WIDTH_OF_ONE = 375;
const WIDTH_OF_SEVERAL = 500;
const SINGLE_CARD_STYLE = { paddingHorizontal: SPACING.lg };

/** The saved homes whose pin was pressed. */
export function FavoritesMapPinDetailCarousel({ onClose }: { onClose: () => void }) {
  const imageHeight = usePinImageHeight();
  const onMarket = useStored(mobileFavoritesQuery.selectedOnMarketMapPins$);
  const offMarket = useStored(mobileFavoritesQuery.selectedOffMarketMapPins$);
  const homes = [...onMarket, ...offMarket];
  const [home] = homes;
  if (!home) return null;
  const areSeveral = homes.length > 1;
  const width = areSeveral ? WIDTH_OF_SEVERAL : WIDTH_OF_ONE;
  return (
    <PinsPanel key={idOf(home)} floatingWidth={isTablet ? width : undefined} onClose={onClose}>
      {areSeveral ? (
        <PinCardRow
          homes={homes}
          keyOf={idOf}
          renderCard={(each, size) => <HomeCard {...size} home={each} offersLoan={false} />}
        />
      ) : (
        <HomeCard home={home} imageHeight={imageHeight} style={SINGLE_CARD_STYLE} />
      )}
    </PinsPanel>
  );
}

const idOf = (home: SavedCase | SavedAddress) => ('caseID' in home ? home.caseID : home.addressID);
