/*
 * Draws the area that a finger outlines, from a stream of points. Each point is added to the
 * state, and the polygon is drawn again from the whole list.
 */
import { useEffect, useState } from 'react';
import type { Observable } from 'rxjs';
import { MapPolygon } from '@/platform/map/map-layers';
import type { Coordinate } from '@/platform/map/map-view.types';
import { COLORS } from '@/ui-assets/colors';

type PolygonLayerProps = { point$?: Observable<Coordinate | null | undefined> };

/** Joins the points that arrive; an empty one clears them. */
export function PolygonLayer({ point$ }: PolygonLayerProps) {
  const [points, setPoints] = useState<readonly Coordinate[]>([]);
  // The updater form of `setPoints` builds on the latest list, so two points that arrive before
  // the next render are both kept. The cleanup ends the subscription when the stream changes or
  // the layer goes away.
  useEffect(() => {
    const subscription = point$?.subscribe((point) => setPoints((drawn) => (point ? [...drawn, point] : [])));
    return () => subscription?.unsubscribe();
  }, [point$]);
  // Stands after the hooks, which must run on each render.
  if (points.length === 0) return null;
  return (
    <MapPolygon
      coordinates={points}
      strokeWidth={1}
      strokeColor={COLORS.red.primary}
      fillColor="rgba(228,9,32,0.10)"
    />
  );
}
