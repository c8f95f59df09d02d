import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Pressable, View } from 'react-native';
import type {
  MapViewProps as NativeMapViewProps,
  MapMarkerProps as NativeMarkerProps,
} from 'react-native-maps';
import type { MapHandle, Region } from './map-view.types';

type Props = Omit<NativeMapViewProps, 'initialRegion'> & { ref?: Ref<MapHandle>; initialRegion: Region };

/** Takes the place of the map package in tests, where there is no phone: a map without a picture. */
export default function MapView({ ref, initialRegion, children, onMapReady, ...props }: Props) {
  const region = useRef(initialRegion);
  const { onRegionChangeComplete } = props;

  useImperativeHandle(
    ref,
    () => ({
      getMapBoundaries: async () => toBoundaries(region.current),
      animateToRegion: (next) => {
        region.current = next;
        onRegionChangeComplete?.(next, {});
      },
    }),
    [onRegionChangeComplete],
  );

  const reportReady = useRef(onMapReady);
  useEffect(() => reportReady.current?.(), []);

  return <View {...props}>{children}</View>;
}

export function Marker({ accessibilityLabel, onPress, children }: NativeMarkerProps) {
  return (
    <Pressable role="button" aria-label={accessibilityLabel} onPress={onPress as () => void}>
      {children}
    </Pressable>
  );
}

export { View as Circle, View as Polygon, View as UrlTile };

function toBoundaries({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) {
  const [height, width] = [latitudeDelta / 2, longitudeDelta / 2];
  return {
    northEast: { latitude: latitude + height, longitude: longitude + width },
    southWest: { latitude: latitude - height, longitude: longitude - width },
  };
}
