import type * as Leaflet from 'leaflet';
import { type RefObject, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '@/settings';
import {
  type LeafletMap,
  LeafletMapContext,
  loadLeaflet,
  toBounds,
  toCoordinate,
  toRegion,
} from './leaflet-map';
import type { MapViewProps } from './map-view.types';

const MAX_ZOOM = 20;
const DEFAULT_DURATION_MS = 500;

// The sample backend has no aerial photos: other colours at least tell the kinds of map apart.
const AERIAL_COLORS = 'brightness(0.6) saturate(1.8) sepia(0.2)';

export function MapView(props: MapViewProps) {
  const { ref, style, mapType = 'standard', scrollEnabled = true, children } = props;
  const container = useRef<HTMLDivElement>(null);
  const drawn = useLeafletMap(container, props);

  useImperativeHandle(
    ref,
    () => ({
      getMapBoundaries: async () => {
        const bounds = drawn?.map.getBounds();
        return (
          bounds && {
            northEast: toCoordinate(bounds.getNorthEast()),
            southWest: toCoordinate(bounds.getSouthWest()),
          }
        );
      },
      animateToRegion: (region, durationMs = DEFAULT_DURATION_MS) =>
        drawn?.map.fitBounds(toBounds(region), { animate: durationMs > 0, duration: durationMs / 1000 }),
    }),
    [drawn],
  );

  useEffect(() => {
    if (scrollEnabled) drawn?.map.dragging.enable();
    else drawn?.map.dragging.disable();
  }, [drawn, scrollEnabled]);

  useEffect(() => {
    const tiles = drawn?.map.getPane('tilePane');
    if (tiles) tiles.style.filter = mapType === 'standard' ? '' : AERIAL_COLORS;
  }, [drawn, mapType]);

  return (
    <View style={[styles.map, style]}>
      <div ref={container} style={CONTAINER_STYLE} />
      <LeafletMapContext value={drawn}>{drawn && children}</LeafletMapContext>
    </View>
  );
}

/** Draws the map as soon as the container has a size, and reports what happens on it. */
function useLeafletMap(container: RefObject<HTMLDivElement | null>, props: MapViewProps) {
  const [drawn, setDrawn] = useState<LeafletMap>();
  const onMapReady = useEffectEvent(() => props.onMapReady?.());
  const onMove = useEffectEvent((map: Leaflet.Map) => props.onRegionChange?.(toRegion(map.getBounds())));
  const onRest = useEffectEvent((map: Leaflet.Map) =>
    props.onRegionChangeComplete?.(toRegion(map.getBounds())),
  );
  const onTouchStart = useEffectEvent(() => props.onTouchStart?.());
  const onTouchEnd = useEffectEvent(() => props.onTouchEnd?.());
  const onPanDrag = useEffectEvent((map: Leaflet.Map, event: PointerEvent) =>
    props.onPanDrag?.({ coordinate: toCoordinate(map.mouseEventToLatLng(event)) }),
  );
  const draw = useEffectEvent((leaflet: typeof Leaflet, element: HTMLDivElement) =>
    createMap(leaflet, element, props),
  );

  useEffect(() => {
    const element = container.current;
    if (!element) return;
    const closing = new AbortController();
    let map: Leaflet.Map | undefined;

    const watchTouches = (watched: Leaflet.Map) => {
      const options = { signal: closing.signal, capture: true };
      let isTouched = false;
      element.addEventListener(
        'pointerdown',
        () => {
          isTouched = true;
          onTouchStart();
        },
        options,
      );
      element.addEventListener('pointermove', (event) => isTouched && onPanDrag(watched, event), options);
      // A finger may leave the map before it is lifted.
      for (const end of ['pointerup', 'pointercancel'] as const) {
        window.addEventListener(
          end,
          () => {
            if (isTouched) onTouchEnd();
            isTouched = false;
          },
          options,
        );
      }
    };

    const sizeObserver = new ResizeObserver(() => {
      if (element.clientWidth === 0 || element.clientHeight === 0) return;
      if (map) map.invalidateSize();
      else {
        loadLeaflet().then((leaflet) => {
          if (map || closing.signal.aborted) return;
          const created = draw(leaflet, element);
          map = created;
          created.on('move', () => onMove(created)).on('moveend', () => onRest(created));
          watchTouches(created);
          setDrawn({ leaflet, map: created });
        });
      }
    });
    sizeObserver.observe(element);

    return () => {
      closing.abort();
      sizeObserver.disconnect();
      map?.remove();
      setDrawn(undefined);
    };
  }, [container]);

  // By now the handle reaches the map.
  useEffect(() => {
    if (drawn) onMapReady();
  }, [drawn]);

  return drawn;
}

function createMap(
  leaflet: typeof Leaflet,
  element: HTMLDivElement,
  { initialRegion, maxDelta }: MapViewProps,
) {
  const map = leaflet.map(element, {
    attributionControl: false,
    zoomControl: false,
    zoomSnap: 0.25,
    maxZoom: MAX_ZOOM,
  });
  map.fitBounds(toBounds(initialRegion), { animate: false });
  if (maxDelta) {
    const widest = { ...initialRegion, latitudeDelta: maxDelta, longitudeDelta: maxDelta };
    map.setMinZoom(map.getBoundsZoom(toBounds(widest), true));
  }
  leaflet.tileLayer(settings.mapTilesUrl, { maxZoom: MAX_ZOOM }).addTo(map);
  return map;
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
});

// Leaflet's panes have heights of their own, which must not reach what the app draws over the map. Without the
// touch action the page would take over the finger that draws.
const CONTAINER_STYLE = {
  position: 'absolute',
  inset: 0,
  isolation: 'isolate',
  touchAction: 'none',
  background: '#c4dfe9',
} as const;
