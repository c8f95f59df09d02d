import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import type { MapHandle } from '@/platform/map/map-view.types';
import { useStored } from '@/state/use-stored';
import { MapLayerPins } from '@/ui/ui-molecules/map-layer-pins/map-layer-pins';
import { Map as HomesMap } from '@/ui/ui-organisms/map/map';
import { usePinsMap } from '@/ui/ui-organisms/map/use-pins-map';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';
import { NotificationSearchMapPinDetailCarousel } from './notification-search-map-pin-detail-carousel';
import { toSearchPins } from './search-pins';

const FOUND_HOMES = {
  bbox$: notificationsQuery.search.bbox$,
  select: (ids: readonly string[]) => notificationsService.updateSelectedMapPinIds(ids),
};

export function SearchMap() {
  const map = useRef<MapHandle>(null);
  const { handlePinPress, handlePinClose, ...mapProps } = usePinsMap(map, FOUND_HOMES);
  return (
    <View style={styles.page}>
      <HomesMap ref={map} {...mapProps}>
        <NotificationSearchPinsLayer onPinPress={handlePinPress} />
      </HomesMap>
      <NotificationSearchMapPinDetailCarousel onClose={handlePinClose} />
    </View>
  );
}

function NotificationSearchPinsLayer({ onPinPress }: { onPinPress: (group: PinGroup) => void }) {
  const cases = useStored(notificationsQuery.search.cases$);
  const selectedIDs = useStored(notificationsQuery.search.selectedPinIDs$);
  const { pins, scope } = toSearchPins(cases);
  return <MapLayerPins pins={pins} scope={scope} activePinId={selectedIDs[0]} onPinPress={onPinPress} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
