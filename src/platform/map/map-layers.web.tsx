import type * as Leaflet from 'leaflet';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { createPortal } from 'react-dom';
import { LeafletMapContext, toLatLng } from './leaflet-map';
import type { MapCircleProps, MapMarkerProps, MapPolygonProps, MapTilesProps } from './map-view.types';

const LOWER_EDGE = { x: 0.5, y: 1 };

export function MapMarker({ coordinate, anchor = LOWER_EDGE, label, onPress, children }: MapMarkerProps) {
  const { leaflet, map } = useLeafletMap();
  const [content] = useState(() => document.createElement('div'));
  const { latitude, longitude } = coordinate;
  const translation = `${-100 * anchor.x}% ${-100 * anchor.y}%`;
  const isPressable = onPress !== undefined;
  const press = useEffectEvent(() => onPress?.());

  useEffect(() => {
    const marker = leaflet.marker([latitude, longitude], {
      icon: leaflet.divIcon({ html: content, className: '', iconSize: undefined }),
      interactive: isPressable,
      keyboard: isPressable,
      autoPanOnFocus: false,
      riseOnHover: true,
    });
    const remove = show(marker, map);
    const icon = marker.getElement();
    if (icon) {
      // Leaflet keeps `transform` for itself.
      icon.style.translate = translation;
      if (label) icon.ariaLabel = label;
    }
    if (isPressable) {
      marker.on('click', () => press());
      icon?.addEventListener('keydown', ({ key }) => {
        if (key === 'Enter' || key === ' ') press();
      });
    }
    return remove;
  }, [leaflet, map, content, latitude, longitude, translation, label, isPressable]);

  return createPortal(children, content);
}

export function MapPolygon({ coordinates, strokeColor, strokeWidth, fillColor }: MapPolygonProps) {
  const { leaflet, map } = useLeafletMap();
  useEffect(() => {
    const style = toPathOptions(strokeColor, strokeWidth, fillColor);
    return show(leaflet.polygon(coordinates.map(toLatLng), style), map);
  }, [leaflet, map, coordinates, strokeColor, strokeWidth, fillColor]);
  return null;
}

export function MapCircle({ center, radiusMeters, strokeColor, strokeWidth, fillColor }: MapCircleProps) {
  const { leaflet, map } = useLeafletMap();
  const { latitude, longitude } = center;
  useEffect(() => {
    const style = toPathOptions(strokeColor, strokeWidth, fillColor);
    return show(leaflet.circle([latitude, longitude], { radius: radiusMeters, ...style }), map);
  }, [leaflet, map, latitude, longitude, radiusMeters, strokeColor, strokeWidth, fillColor]);
  return null;
}

export function MapTiles({ urlTemplate, maximumZoom, maximumNativeZoom }: MapTilesProps) {
  const { leaflet, map } = useLeafletMap();
  useEffect(() => {
    const options = { maxZoom: maximumZoom, maxNativeZoom: maximumNativeZoom };
    return show(leaflet.tileLayer(urlTemplate, options), map);
  }, [leaflet, map, urlTemplate, maximumZoom, maximumNativeZoom]);
  return null;
}

function useLeafletMap() {
  const drawn = useContext(LeafletMapContext);
  if (!drawn) throw new Error('This belongs inside a MapView');
  return drawn;
}

function show(layer: Leaflet.Layer, map: Leaflet.Map) {
  layer.addTo(map);
  return () => {
    layer.remove();
  };
}

function toPathOptions(color: string, weight: number, fillColor: string): Leaflet.PathOptions {
  return { color, weight, fillColor, fillOpacity: 1, interactive: false };
}
