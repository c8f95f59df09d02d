import { useImperativeHandle, useRef } from 'react';
import NativeMapView from 'react-native-maps';
import type { MapViewProps } from './map-view.types';

export function MapView({ ref, onMapReady, onPanDrag, onTouchStart, onTouchEnd, ...props }: MapViewProps) {
  const map = useRef<NativeMapView>(null);

  useImperativeHandle(
    ref,
    () => ({
      getMapBoundaries: async () => map.current?.getMapBoundaries(),
      animateToRegion: (region, durationMs) => map.current?.animateToRegion(region, durationMs),
    }),
    [],
  );

  return (
    <NativeMapView
      ref={map}
      // Its buttons would lie over the app's own.
      toolbarEnabled={false}
      onMapReady={() => onMapReady?.()}
      onPanDrag={onPanDrag && (({ nativeEvent: { coordinate } }) => onPanDrag({ coordinate }))}
      onTouchStart={() => onTouchStart?.()}
      onTouchEnd={() => onTouchEnd?.()}
      {...props}
    />
  );
}
