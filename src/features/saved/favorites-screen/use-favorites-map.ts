import { type RefObject, useCallback, useEffect, useState } from 'react';
import { skip } from 'rxjs';
import type { PinGroup } from '@/foundation/mobile-hooks/group-pins';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import type { MapHandle } from '@/platform/map/map-view.types';
import { mobileFavoritesQuery } from '../mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '../mobile-favorites/mobile-favorites-service';
import { mobileFavoritesStore } from '../mobile-favorites/mobile-favorites-store';

/** How much is to see around a chosen home, in degrees. */
const CLOSE_UP = { latitudeDelta: 0.005, longitudeDelta: 0.0012 };

/** Keeps the saved homes in sight, and goes near the one that is chosen. */
export function useFavoritesMap(map: RefObject<MapHandle | null>) {
  const [initialRegion] = useState(allHomes);
  const showAll = useCallback(() => {
    const region = allHomes();
    if (region) map.current?.animateToRegion(region);
  }, [map]);

  useEffect(() => {
    const subscription = mobileFavoritesQuery.map.bbox$.pipe(skip(1)).subscribe(showAll);
    return () => subscription.unsubscribe();
  }, [showAll]);

  const handlePinPress = useCallback(
    (group: PinGroup) => {
      const { lat, lon } = group[0].coordinates;
      map.current?.animateToRegion({ latitude: lat, longitude: lon, ...CLOSE_UP });
      mobileFavoritesService.updateSelectedMapPinIds(group.map(({ id }) => id));
    },
    [map],
  );
  return { initialRegion, handlePinPress, handleTouchStart: clearSelection };
}

function allHomes() {
  const { bbox } = mobileFavoritesStore.value.map;
  return bbox ? mapBboxToRegion(bbox) : undefined;
}

/** Comes before the press on a pin, which makes a new choice. */
export function clearSelection() {
  mobileFavoritesService.updateSelectedMapPinIds([]);
}
