import { useState } from 'react';
import { type LayoutChangeEvent, Platform } from 'react-native';
import { Circle, Marker, Polygon, UrlTile } from 'react-native-maps';
import type { MapCircleProps, MapMarkerProps, MapPolygonProps, MapTilesProps } from './map-view.types';

const FOOT = { x: 0.5, y: 1 };

export function MapMarker({ label, anchor = FOOT, onPress, ...props }: MapMarkerProps) {
  const fromMiddle = useOffsetFromMiddle(anchor);
  return (
    <Marker
      accessibilityLabel={label}
      onPress={() => onPress?.()}
      {...(Platform.OS === 'ios' ? fromMiddle : { anchor })}
      {...props}
    />
  );
}

/** Apple's map knows no anchors. It lays the middle of a marker on the coordinate, and can only be told to move it. */
function useOffsetFromMiddle(anchor: { x: number; y: number }) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return {
    centerOffset: { x: (0.5 - anchor.x) * size.width, y: (0.5 - anchor.y) * size.height },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout),
  };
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
