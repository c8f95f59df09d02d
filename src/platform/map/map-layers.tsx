import { useState } from 'react';
import { type LayoutChangeEvent, Platform } from 'react-native';
import { Circle, Marker, Polygon, UrlTile } from 'react-native-maps';
import type { MapCircleProps, MapMarkerProps, MapPolygonProps, MapTilesProps } from './map-view.types';

const FOOT = { x: 0.5, y: 1 };

export function MapMarker({ look, zIndex, label, anchor = FOOT, onPress, ...props }: MapMarkerProps) {
  const fromMiddle = useOffsetFromMiddle(anchor);
  return (
    <Marker
      // What looks different is a new marker: Android would keep the old picture, and iPhones the old width. So is what
      // lies higher: Android reads `zIndex` only once, and React Native changes the order of markers by taking all
      // others behind it off the map for a moment.
      key={`${look} ${zIndex}`}
      tracksViewChanges={false}
      zIndex={zIndex}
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
