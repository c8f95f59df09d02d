import type * as Leaflet from 'leaflet';
import { type RefObject, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '@/settings';
import { hearLostFingers } from './hear-lost-fingers';
import {
  type LeafletMap,
  LeafletMapContext,
  loadLeaflet,
  toBounds,
  toCoordinate,
  toRegion,
  waitForZooms,
} from './leaflet-map';
import { MapTiles } from './map-layers.web';
import type { MapViewProps } from './map-view.types';
import { hearOwnDoubleTapsOnly } from './own-double-taps';
import { watchTouches } from './watch-touches';

const MAX_ZOOM = 20;
const TRY_AGAIN_MS = 3000;
/** Land, sea and streets. */
const GROUND = 'ground';
const DEFAULT_DURATION_MS = 500;
/** A second tap within this time makes a double tap, by which the map zooms itself. */
const DOUBLE_TAP_MS = 300;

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
        drawn?.afterZoom(() =>
          drawn.map.fitBounds(toBounds(region), { animate: durationMs > 0, duration: durationMs / 1000 }),
        ),
    }),
    [drawn],
  );

  useEffect(() => {
    if (scrollEnabled) drawn?.map.dragging.enable();
    else drawn?.map.dragging.disable();
  }, [drawn, scrollEnabled]);

  return (
    <View style={[styles.map, style]}>
      <div ref={container} style={CONTAINER_STYLE} />
      <LeafletMapContext value={drawn}>
        {drawn && (
          <>
            <MapTiles
              pane={GROUND}
              urlTemplate={groundUrl(mapType)}
              maximumZoom={MAX_ZOOM}
              maximumNativeZoom={MAX_ZOOM}
            />
            {children}
          </>
        )}
      </LeafletMapContext>
    </View>
  );
}

/** Draws the map as soon as the container has a size, and reports what happens on it. */
function useLeafletMap(container: RefObject<HTMLDivElement | null>, props: MapViewProps) {
  const [drawn, setDrawn] = useState<LeafletMap>();

  const draw = useEffectEvent((leaflet: typeof Leaflet, element: HTMLDivElement) =>
    createMap(leaflet, element, props),
  );
  const report = useEffectEvent(
    <Event extends keyof MapEvents>(event: Event, ...details: Parameters<MapEvents[Event]>) => {
      const listener = props[event] as ((...given: typeof details) => void) | undefined;
      listener?.(...details);
    },
  );

  useEffect(() => {
    const element = container.current;
    if (!element) return;
    const closing = new AbortController();
    let created: LeafletMap | undefined;

    const open = async () => {
      const leaflet = await loadLeaflet();
      if (created || closing.signal.aborted) return;
      created = draw(leaflet, element);
      const { map } = created;
      const reportRegion = (event: 'onRegionChange' | 'onRegionChangeComplete') => () => {
        if (!closing.signal.aborted) report(event, toRegion(map.getBounds()));
      };
      map.on('move', reportRegion('onRegionChange'));
      map.on('moveend', reportRegion('onRegionChangeComplete'));
      let pressed: ReturnType<typeof setTimeout> | undefined;
      map.on('click', ({ latlng }) => {
        pressed = setTimeout(() => {
          if (!closing.signal.aborted) report('onPress', { coordinate: toCoordinate(latlng) });
        }, DOUBLE_TAP_MS);
      });
      map.on('dblclick', () => clearTimeout(pressed));
      const touches = {
        onStart: (isPinch: boolean) => {
          clearTimeout(pressed);
          report('onTouchStart', { isPinch });
        },
        onMove: (event: PointerEvent) =>
          report('onPanDrag', { coordinate: toCoordinate(map.mouseEventToLatLng(event)) }),
        onEnd: () => report('onTouchEnd'),
      };
      watchTouches(element, touches, closing.signal);
      hearOwnDoubleTapsOnly(element, closing.signal);
      hearLostFingers(element, closing.signal);
      setDrawn(created);
    };

    // On a train, the map's own code may come only with the next connection.
    const openAtLast = () => {
      open().catch((error) => {
        console.error('Failed to open the map due to:', error);
        setTimeout(() => closing.signal.aborted || openAtLast(), TRY_AGAIN_MS);
      });
    };

    const sizes = new ResizeObserver(() => {
      if (element.clientWidth === 0 || element.clientHeight === 0) return;
      if (created) created.map.invalidateSize();
      else openAtLast();
    });
    sizes.observe(element);

    return () => {
      closing.abort();
      sizes.disconnect();
      const left = created;
      left?.afterZoom(() => left.map.remove());
      setDrawn(undefined);
    };
  }, [container]);

  // By now the handle reaches the map.
  useEffect(() => {
    if (drawn) report('onMapReady');
  }, [drawn]);

  return drawn;
}

type MapEvents = Required<
  Pick<
    MapViewProps,
    | 'onMapReady'
    | 'onRegionChange'
    | 'onRegionChangeComplete'
    | 'onPress'
    | 'onPanDrag'
    | 'onTouchStart'
    | 'onTouchEnd'
  >
>;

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
    // Leaflet would go on, and come back to another place.
    bounceAtZoomLimits: false,
  });
  stayAtZoomLimits(map);
  // It can be moved by keys, so it is a stop on the way through the page.
  element.role = 'region';
  element.ariaLabel = 'Kort';
  map.fitBounds(toBounds(initialRegion), { animate: false });
  if (maxDelta) {
    const widest = { ...initialRegion, latitudeDelta: maxDelta, longitudeDelta: maxDelta };
    let minZoom = MAX_ZOOM;
    const setLimit = () => {
      // Leaflet finds no zoom below the present limit.
      const zoom = map.setMinZoom(0).getBoundsZoom(toBounds(widest), true);
      // What a narrow map has shown, it still shows when it becomes wider.
      minZoom = Math.min(minZoom, zoom);
      map.setMinZoom(minZoom);
    };
    setLimit();
    map.on('resize', setLimit);
  }
  // Below the tiles that the app lays over it, whenever it changes.
  map.createPane(GROUND).style.zIndex = '100';
  return { leaflet, map, afterZoom: waitForZooms(map) };
}

/** For a double tap, Leaflet finds the new middle by a zoom that it then does not take. */
function stayAtZoomLimits(map: Leaflet.Map) {
  const zoomAround = map.setZoomAround.bind(map);
  map.setZoomAround = (place, zoom, options) =>
    zoomAround(place, Math.max(map.getMinZoom(), Math.min(zoom, map.getMaxZoom())), options);
}

function groundUrl(mapType: MapViewProps['mapType']) {
  return (mapType !== 'standard' && settings.aerialTilesUrl) || settings.mapTilesUrl;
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
  background: '#eeece6',
} as const;
