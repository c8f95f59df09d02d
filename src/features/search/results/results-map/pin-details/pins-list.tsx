import { HomeCard } from '@/ui/connected/home-card/home-card';
import { PinCardRow } from '@/ui/ui-organisms/pins-panel/pin-card-row';
import { isOnMarket, type PinnedHome } from './pinned-home';

/** Several homes at one place. */
export function PinsList({ pins }: { pins: readonly PinnedHome[] }) {
  return (
    <PinCardRow
      homes={pins}
      keyOf={idOf}
      renderCard={(home, size) => <HomeCard {...size} home={home} canBeSaved={isOnMarket(home)} />}
    />
  );
}

const idOf = ({ id }: PinnedHome) => id;
