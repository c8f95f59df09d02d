import type { RefObject } from 'react';
import type { MapBoundaries, MapHandle, Region } from '@/platform/map/map-view.types';
import { mapBboxToRegion } from './map-region';

type MapRef = RefObject<MapHandle | null>;

/** What the map shows; nothing before it is ready. */
export async function regionInSight(map: MapRef): Promise<Region | undefined> {
  const bounds = await readBounds(map);
  if (!bounds) return undefined;
  const { northEast, southWest } = bounds;
  return mapBboxToRegion([southWest.longitude, southWest.latitude, northEast.longitude, northEast.latitude]);
}

export async function readBounds(map: MapRef): Promise<Required<MapBoundaries> | undefined> {
  const { northEast, southWest } = (await map.current?.getMapBoundaries()) ?? {};
  return northEast && southWest && { northEast, southWest };
}
