import { Circle, Marker, Polygon, UrlTile } from 'react-native-maps';
import type { MapCircleProps, MapMarkerProps, MapPolygonProps, MapTilesProps } from './map-view.types';

export function MapMarker({ label, onPress, ...props }: MapMarkerProps) {
  return <Marker accessibilityLabel={label} onPress={() => onPress?.()} {...props} />;
}

export function MapPolygon({ coordinates, ...style }: MapPolygonProps) {
  return <Polygon coordinates={[...coordinates]} {...style} />;
}

export function MapCircle({ radiusMeters, ...props }: MapCircleProps) {
  return <Circle radius={radiusMeters} {...props} />;
}

export function MapTiles({ urlTemplate, maximumZoom, maximumNativeZoom }: MapTilesProps) {
  return <UrlTile urlTemplate={urlTemplate} maximumZ={maximumZoom} maximumNativeZ={maximumNativeZoom} />;
}
