import type { RefObject } from 'react';
import type { MapBoundaries, MapHandle, Region } from '@/platform/map/map-view.types';
import { mapBboxToRegion } from './map-region';

type MapRef = RefObject<MapHandle | null>;

/** What the map shows; nothing before it is ready or without room for it. */
export async function regionInSight(map: MapRef): Promise<Region | undefined> {
  const bounds = await readBounds(map);
  if (!bounds) return undefined;
  const { northEast, southWest } = bounds;
  return mapBboxToRegion([southWest.longitude, southWest.latitude, northEast.longitude, northEast.latitude]);
}

export async function readBounds(map: MapRef): Promise<Required<MapBoundaries> | undefined> {
  const { northEast, southWest } = (await map.current?.getMapBoundaries()) ?? {};
  // Beside a list in a narrow window, a map has no width.
  const isInSight = northEast && southWest && northEast.longitude !== southWest.longitude;
  return isInSight ? { northEast, southWest } : undefined;
}
