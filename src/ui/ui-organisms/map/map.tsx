import { type Ref, use, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import { MapView } from '@/platform/map/map-view';
import type { MapHandle, MapViewProps } from '@/platform/map/map-view.types';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { WIDEST_DEGREES } from './fit-again';

export type MapProps = Partial<MapViewProps> & {
  ref?: Ref<MapHandle>;
  containerStyle?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
};

const DENMARK = mapBboxToRegion(MAP_CONSTANTS.DEFAULT_BOUNDING_BOX);

/** Fills its parent. Markers, tiles and shapes go inside, everything else beside it. */
// biome-ignore lint/suspicious/noShadowRestrictedNames: the kit has always called it so
export function Map({
  initialRegion = DENMARK,
  containerStyle,
  onLayout,
  onMapReady,
  children,
  ...props
}: MapProps) {
  const isOnScreen = use(IsOnScreen);
  const [isReady, setIsReady] = useState(false);
  return (
    <View style={[styles.container, containerStyle]} onLayout={onLayout}>
      {/* Android's map never shows its pins when another screen covers it while it still loads. So it begins anew. */}
      {(isReady || isOnScreen) && (
        <MapView
          initialRegion={initialRegion}
          maxDelta={WIDEST_DEGREES}
          style={styles.map}
          onMapReady={() => {
            setIsReady(true);
            onMapReady?.();
          }}
          {...props}
        >
          {children}
        </MapView>
      )}
    </View>
  );
}

export default Map;

const styles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  map: { flex: 1, width: '100%' },
});
