import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { CardRow } from '@/ui/ui-organisms/card-row/card-row';
import { isOnMarket, type PinnedHome } from './pinned-home';

const SHARE_OF_TABLET = 0.25;

/** Several homes at one place. */
export function PinsList({ pins }: { pins: readonly PinnedHome[] }) {
  return (
    <CardRow
      homes={pins}
      keyOf={idOf}
      widthFactor={isTablet ? SHARE_OF_TABLET : undefined}
      renderCard={(home, size) => <HomeCard {...size} home={home} canBeSaved={isOnMarket(home)} />}
    />
  );
}

const idOf = ({ id }: PinnedHome) => id;
