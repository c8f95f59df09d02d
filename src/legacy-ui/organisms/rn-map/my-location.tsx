/*
 * Marks where the person is: a dot of fixed size on the screen, and around it a translucent circle
 * measured in metres, which grows and shrinks with the zoom of the map.
 */
import { StyleSheet, View } from 'react-native';
import { MapCircle, MapMarker } from '@/platform/map/map-layers';
import type { Coordinate } from '@/platform/map/map-view.types';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';

const RADIUS_METERS = 25;
const LIGHT_RED = 'rgba(228, 9, 32, 0.2)';
/**
 * A share of the marker's width and height: half of each puts the centre of the dot, not an edge,
 * on the position.
 */
const MIDDLE = { x: 0.5, y: 0.5 };

export function MyLocation({ position }: { position: Coordinate }) {
  return (
    <>
      <MapCircle
        center={position}
        radiusMeters={RADIUS_METERS}
        strokeColor={LIGHT_RED}
        strokeWidth={1}
        fillColor={LIGHT_RED}
      />
      <MapMarker coordinate={position} anchor={MIDDLE} label="Din lokation">
        <View style={styles.dot} />
      </MapMarker>
    </>
  );
}

const styles = StyleSheet.create({
  dot: {
    width: 26,
    height: 26,
    borderWidth: 2,
    borderColor: COLORS.white,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.red.primary,
  },
});
