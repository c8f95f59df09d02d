import { MapPolygon } from '@/platform/map/map-layers';
import type { Coordinate } from '@/platform/map/map-view.types';
import { COLORS } from '@/ui-assets/colors';

/** The drawn area. Belongs inside the map. */
export function Layer({ coordinates }: { coordinates: readonly Coordinate[] }) {
  if (coordinates.length === 0) return null;
  return (
    <MapPolygon
      key="polygon_layer"
      coordinates={coordinates}
      strokeWidth={2}
      strokeColor={COLORS.red.primary}
      fillColor="rgba(228,9,32,0.10)"
    />
  );
}
