import { useImperativeHandle, useRef } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import NativeMapView from 'react-native-maps';
import type { MapViewProps, Region } from './map-view.types';

export function MapView({
  ref,
  maxDelta,
  onMapReady,
  onPress,
  onPanDrag,
  onTouchStart,
  onTouchEnd,
  ...props
}: MapViewProps) {
  const map = useRef<NativeMapView>(null);
  const isReady = useRef(false);
  /** Where the app has sent it since a finger was last on it. */
  const goal = useRef<Region>(undefined);
  const { width } = useWindowDimensions();
  // Android knows the limit only as a zoom.
  const limit =
    Platform.OS === 'android' && maxDelta ? { minZoomLevel: zoomOf(maxDelta, width) } : { maxDelta };

  useImperativeHandle(
    ref,
    () => ({
      // Asked any earlier, Android's map ends the app. Whoever touches it at once lets the app ask.
      getMapBoundaries: async () => (isReady.current ? map.current?.getMapBoundaries() : undefined),
      animateToRegion: (region, durationMs) => {
        goal.current = region;
        map.current?.animateToRegion(region, durationMs);
      },
    }),
    [],
  );

  return (
    <NativeMapView
      ref={map}
      // The only look that the app has. Android's map would go by the phone's.
      userInterfaceStyle="light"
      // Its buttons would lie over the app's own.
      toolbarEnabled={false}
      // Searches know only areas whose top is the north.
      rotateEnabled={false}
      pitchEnabled={false}
      // The app itself goes to a pressed marker, or stays.
      moveOnMarkerPress={false}
      // Android's map would keep presses on shops and stations to itself.
      poiClickEnabled={false}
      {...limit}
      onMapReady={() => {
        isReady.current = true;
        // Android builds the map anew when its screen comes back, shows what it showed when it was left, and forgets where it
        // was sent meanwhile.
        if (goal.current) map.current?.animateToRegion(goal.current, 0);
        onMapReady?.();
      }}
      onPress={({ nativeEvent: { action, coordinate } }) => {
        // A press on a marker comes up to the map, too.
        if (action !== 'marker-press') onPress?.({ coordinate });
      }}
      onPanDrag={onPanDrag && (({ nativeEvent: { coordinate } }) => onPanDrag({ coordinate }))}
      onTouchStart={({ nativeEvent: { touches } }) => {
        goal.current = undefined;
        onTouchStart?.({ isPinch: touches.length > 1 });
      }}
      onTouchEnd={() => onTouchEnd?.()}
      {...props}
    />
  );
}

const TILE_SIZE = 256;

/** The zoom at which so many degrees fill the width. */
function zoomOf(longitudeDelta: number, width: number) {
  return Math.max(0, Math.log2((360 * width) / (TILE_SIZE * longitudeDelta)));
}
