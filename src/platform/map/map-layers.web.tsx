import type * as Leaflet from 'leaflet';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { createTiles, type LeafletMap, LeafletMapContext, toLatLng } from './leaflet-map';
import type { MapCircleProps, MapMarkerProps, MapPolygonProps, MapTilesProps } from './map-view.types';

const LOWER_EDGE = { x: 0.5, y: 1 };

export function MapMarker({
  coordinate: { latitude, longitude },
  anchor = LOWER_EDGE,
  zIndex = 0,
  label,
  onPress,
  children,
}: MapMarkerProps) {
  const [content] = useState(() => document.createElement('div'));
  const isPressable = onPress !== undefined;
  const press = useEffectEvent(() => onPress?.());

  const marker = useLayer(({ leaflet }) => {
    const created = leaflet.marker([latitude, longitude], {
      icon: leaflet.divIcon({ html: content, className: '', iconSize: undefined }),
      interactive: isPressable,
      keyboard: isPressable,
      autoPanOnFocus: false,
      riseOnHover: true,
      zIndexOffset: zIndex * ABOVE_ALL,
    });
    if (!isPressable) return created;
    created.on('click', () => press());
    return created.on('add', () => {
      created.getElement()?.addEventListener('keydown', (event) => {
        if (event.key !== 'Enter' && event.key !== ' ') return;
        // The page would scroll.
        event.preventDefault();
        press();
      });
    });
  }, isPressable);

  useEffect(() => {
    marker.current?.setLatLng([latitude, longitude]).setZIndexOffset(zIndex * ABOVE_ALL);
  }, [marker, latitude, longitude, zIndex]);

  useEffect(() => {
    const icon = marker.current?.getElement();
    if (!icon) return;
    // Leaflet keeps `transform` for itself.
    icon.style.translate = `${-100 * anchor.x}% ${-100 * anchor.y}%`;
    icon.ariaLabel = label ?? null;
    if (!isPressable) icon.role = label ? 'img' : null;
  });

  return createPortal(children, content);
}

/** Leaflet stacks markers by their pixels from the north, so an offset has to exceed those. */
const ABOVE_ALL = 10_000;

export function MapPolygon({ coordinates, strokeColor, strokeWidth, fillColor }: MapPolygonProps) {
  const polygon = useLayer(({ leaflet }) => leaflet.polygon([], { interactive: false }));
  useEffect(() => {
    polygon.current?.setStyle(toPathOptions(strokeColor, strokeWidth, fillColor));
  }, [polygon, strokeColor, strokeWidth, fillColor]);
  useEffect(() => {
    polygon.current?.setLatLngs(coordinates.map(toLatLng));
  }, [polygon, coordinates]);
  return null;
}

export function MapCircle({ center, radiusMeters, strokeColor, strokeWidth, fillColor }: MapCircleProps) {
  const { latitude, longitude } = center;
  const circle = useLayer(({ leaflet }) =>
    leaflet.circle([latitude, longitude], { radius: radiusMeters, interactive: false }),
  );
  useEffect(() => {
    circle.current?.setStyle(toPathOptions(strokeColor, strokeWidth, fillColor));
  }, [circle, strokeColor, strokeWidth, fillColor]);
  useEffect(() => {
    circle.current?.setLatLng([latitude, longitude]).setRadius(radiusMeters);
  }, [circle, latitude, longitude, radiusMeters]);
  return null;
}

type TilesProps = MapTilesProps & { pane?: string };

/** What is on the map stays there until the tiles that take its place have loaded. */
export function MapTiles({ urlTemplate, maximumZoom, maximumNativeZoom, pane = 'tilePane' }: TilesProps) {
  const { leaflet, map } = useLeafletMap();
  const loaded = useRef<Leaflet.TileLayer>(undefined);

  useEffect(() => {
    const options = { maxZoom: maximumZoom, maxNativeZoom: maximumNativeZoom, pane };
    const tiles = createTiles(leaflet, urlTemplate, options);
    tiles.once('load', () => {
      loaded.current?.remove();
      loaded.current = tiles;
    });
    tiles.addTo(map);
    return () => {
      if (loaded.current !== tiles) tiles.remove();
    };
  }, [leaflet, map, urlTemplate, maximumZoom, maximumNativeZoom, pane]);

  useEffect(() => () => void loaded.current?.remove(), []);
  return null;
}

/** Keeps one layer on the map for as long as the component is there, or until the key changes. */
function useLayer<Layer extends Leaflet.Layer>(create: (drawn: LeafletMap) => Layer, key?: unknown) {
  const drawn = useLeafletMap();
  const layer = useRef<Layer>(undefined);
  const createNow = useEffectEvent(create);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another key asks for a new layer
  useEffect(() => {
    const created = createNow(drawn);
    layer.current = created;
    created.addTo(drawn.map);
    return () => {
      created.remove();
    };
  }, [drawn, key]);

  return layer;
}

function useLeafletMap() {
  const drawn = useContext(LeafletMapContext);
  if (!drawn) throw new Error('This belongs inside a MapView');
  return drawn;
}

function toPathOptions(color: string, weight: number, fillColor: string): Leaflet.PathOptions {
  return { color, weight, fillColor, fillOpacity: 1 };
}
