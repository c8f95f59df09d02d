import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import type { MapHandle } from '@/platform/map/map-view.types';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useStored } from '@/state/use-stored';
import { MapLayerPins } from '@/ui/ui-molecules/map-layer-pins/map-layer-pins';
import { HomesWithoutPlace } from '@/ui/ui-organisms/map/homes-without-place';
import { Map as HomesMap } from '@/ui/ui-organisms/map/map';
import { toFavoritePins } from './favorite-pins';
import { FavoritesMapPinDetailCarousel } from './favorites-map-pin-detail-carousel';
import { useFavoritesMap } from './use-favorites-map';
import { useSavedHomes } from './use-saved-homes';

/** The page of saved homes on a map. */
export function FavoriteAddressesMap() {
  const map = useRef<MapHandle>(null);
  const { onMarket, offMarket, previews } = useSavedHomes();
  const countElsewhere = useStored(mobileFavoritesQuery.countElsewhere$);
  const pins = useMemo(() => toFavoritePins(onMarket, offMarket), [onMarket, offMarket]);
  const countOnPage = onMarket.length + offMarket.length + previews.length;
  const { handlePinPress, handlePinClose, ...mapProps } = useFavoritesMap(map);
  useClosedByBack(true, returnToList);
  return (
    <View style={styles.page}>
      <HomesMap ref={map} {...mapProps}>
        <FavoritesPinsLayer pins={pins} onPinPress={handlePinPress} />
      </HomesMap>
      <HomesWithoutPlace count={countOnPage + countElsewhere - pins.flat().length} />
      <FavoritesMapPinDetailCarousel onClose={handlePinClose} />
    </View>
  );
}

function returnToList() {
  mobileFavoritesService.toggleMapView();
}

type FavoritesPinsLayerProps = { pins: readonly PinGroup[]; onPinPress: (group: PinGroup) => void };

function FavoritesPinsLayer({ pins, onPinPress }: FavoritesPinsLayerProps) {
  const selectedIds = useStored(mobileFavoritesQuery.map.selectedMapPinIds$);
  return <MapLayerPins pins={pins} activePinId={selectedIds[0]} onPinPress={onPinPress} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
