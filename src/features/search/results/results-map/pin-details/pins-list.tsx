import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { CardRow } from '@/ui/ui-organisms/card-row/card-row';
import { usePinImageHeight } from '@/ui/ui-organisms/pins-panel/use-pin-image-height';
import { isOnMarket, type PinnedHome } from './pinned-home';

const SHARE_OF_TABLET = 0.25;

/** Several homes at one place. */
export function PinsList({ pins }: { pins: readonly PinnedHome[] }) {
  const highest = usePinImageHeight();
  return (
    <CardRow
      homes={pins}
      keyOf={idOf}
      widthFactor={isTablet ? SHARE_OF_TABLET : undefined}
      renderCard={(home, { width, imageHeight }) => (
        <HomeCard
          home={home}
          canBeSaved={isOnMarket(home)}
          width={width}
          imageHeight={Math.min(imageHeight, highest)}
        />
      )}
    />
  );
}

const idOf = ({ id }: PinnedHome) => id;
