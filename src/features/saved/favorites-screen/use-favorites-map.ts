import type { RefObject } from 'react';
import type { MapHandle } from '@/platform/map/map-view.types';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { usePinsMap } from '@/ui/ui-organisms/map/use-pins-map';

const SAVED_HOMES = {
  bbox$: mobileFavoritesQuery.map.bbox$,
  select: (ids: readonly string[]) => mobileFavoritesService.updateSelectedMapPinIds(ids),
};

export function useFavoritesMap(map: RefObject<MapHandle | null>) {
  return usePinsMap(map, SAVED_HOMES);
}
