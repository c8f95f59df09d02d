import type { Case } from '@/api-client/records/case';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useStored } from '@/state/use-stored';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { PinCardRow } from '@/ui/ui-organisms/pins-panel/pin-card-row';
import { PinsPanel } from '@/ui/ui-organisms/pins-panel/pins-panel';
import { usePinImageHeight } from '@/ui/ui-organisms/pins-panel/use-pin-image-height';
import { SPACING } from '@/ui-assets/spacing';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { withoutRepeated } from './search-pins';

const FLOATING_WIDTH = 375;
const SINGLE_CARD_STYLE = { paddingHorizontal: SPACING.lg };

/** The homes of the pin that was pressed. */
export function NotificationSearchMapPinDetailCarousel({ onClose }: { onClose: () => void }) {
  const selected = useStored(notificationsQuery.search.selectedPins$);
  const imageHeight = usePinImageHeight();
  const homes = withoutRepeated(selected);
  const [home] = homes;
  if (!home) return null;
  return (
    <PinsPanel key={home.caseID} floatingWidth={isTablet ? FLOATING_WIDTH : undefined} onClose={onClose}>
      {homes.length > 1 ? (
        <PinCardRow
          homes={homes}
          keyOf={caseKey}
          renderCard={(each, size) => <HomeCard {...size} home={each} offersLoan={false} />}
        />
      ) : (
        <HomeCard home={home} loanPlace="map" imageHeight={imageHeight} style={SINGLE_CARD_STYLE} />
      )}
    </PinsPanel>
  );
}

const caseKey = ({ caseID }: Case) => caseID;
