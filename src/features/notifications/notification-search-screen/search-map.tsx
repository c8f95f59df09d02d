import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PinGroup } from '@/foundation/mobile-hooks/group-pins';
import type { MapHandle } from '@/platform/map/map-view.types';
import { useObservable } from '@/state/use-observable';
import { MapLayerPins } from '@/ui/ui-molecules/map-layer-pins/map-layer-pins';
import { Map as HomesMap } from '@/ui/ui-organisms/map/map';
import { usePinsMap } from '@/ui/ui-organisms/map/use-pins-map';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';
import { notificationsInitialState } from '../mobile-notifications/notifications-store';
import { NotificationSearchMapPinDetailCarousel } from './notification-search-map-pin-detail-carousel';
import { toSearchPins } from './search-pins';

const NO_CASES = notificationsInitialState.search.cases;
const NO_IDS: readonly string[] = [];

const FOUND_HOMES = {
  bbox$: notificationsQuery.search.bbox$,
  select: (ids: readonly string[]) => notificationsService.updateSelectedMapPinIds(ids),
};

export function SearchMap() {
  const map = useRef<MapHandle>(null);
  const { initialRegion, handlePinPress, handleTouchStart } = usePinsMap(map, FOUND_HOMES);
  return (
    <View style={styles.page}>
      <HomesMap ref={map} initialRegion={initialRegion} onTouchStart={handleTouchStart}>
        <NotificationSearchPinsLayer onPinPress={handlePinPress} />
      </HomesMap>
      <NotificationSearchMapPinDetailCarousel />
    </View>
  );
}

function NotificationSearchPinsLayer({ onPinPress }: { onPinPress: (group: PinGroup) => void }) {
  const [cases] = useObservable(notificationsQuery.search.cases$, NO_CASES);
  const [selectedIDs] = useObservable(notificationsQuery.search.selectedPinIDs$, NO_IDS);
  const { pins, scope } = toSearchPins(cases);
  return <MapLayerPins pins={pins} scope={scope} activePinId={selectedIDs[0]} onPinPress={onPinPress} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
