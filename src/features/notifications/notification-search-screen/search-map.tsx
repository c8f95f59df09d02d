import { type ComponentProps, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MapHandle } from '@/platform/map/map-view.types';
import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';
import { useStored } from '@/state/use-stored';
import { MapLayerPins } from '@/ui/ui-molecules/map-layer-pins/map-layer-pins';
import { HomesWithoutPlace } from '@/ui/ui-organisms/map/homes-without-place';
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
  const cases = useStored(notificationsQuery.search.cases$);
  const { countWithoutPlace, ...homes } = useMemo(() => toSearchPins(cases), [cases]);
  const { handlePinPress, handlePinClose, ...mapProps } = usePinsMap(map, FOUND_HOMES);
  return (
    <View style={styles.page}>
      <HomesMap ref={map} {...mapProps}>
        <NotificationSearchPinsLayer {...homes} onPinPress={handlePinPress} />
      </HomesMap>
      <HomesWithoutPlace count={countWithoutPlace} coveredHeight={useStatusBarHeight()} />
      <NotificationSearchMapPinDetailCarousel onClose={handlePinClose} />
    </View>
  );
}

type PinsLayerProps = Pick<ComponentProps<typeof MapLayerPins>, 'pins' | 'scope' | 'onPinPress'>;

function NotificationSearchPinsLayer(props: PinsLayerProps) {
  const selectedIDs = useStored(notificationsQuery.search.selectedPinIDs$);
  return <MapLayerPins {...props} activePinId={selectedIDs[0]} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
