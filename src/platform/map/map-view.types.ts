import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Coordinate = { latitude: number; longitude: number };

/** The middle of a part of the map and its whole height and width, in degrees. */
export type Region = Coordinate & { latitudeDelta: number; longitudeDelta: number };

export type MapBoundaries = { northEast?: Coordinate; southWest?: Coordinate };

export type MapHandle = {
  /** The corners of what is to see; nothing before the map is ready. */
  getMapBoundaries: () => Promise<MapBoundaries | undefined>;
  animateToRegion: (region: Region, durationMs?: number) => void;
};

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
  initialRegion: Region;
  mapType?: 'standard' | 'satellite' | 'hybrid';
  /** How many degrees are to see at most. */
  maxDelta?: number;
  /** False while a finger draws on the map. */
  scrollEnabled?: boolean;
  onMapReady?: () => void;
  /** Comes with every step of a movement. */
  onRegionChange?: (region: Region) => void;
  /** Comes when the map is at rest again. */
  onRegionChangeComplete?: (region: Region) => void;
  /** Follows a finger, or a pressed mouse, over the map. */
  onPanDrag?: (event: { coordinate: Coordinate }) => void;
  /** A tap beside all markers. Neither a double tap nor a movement begins with it. */
  onPress?: (event: { coordinate: Coordinate }) => void;
  /**
   * Comes with each finger, before the press on a marker or the map that begins with this touch. Two fingers zoom, even
   * while one would draw.
   */
  onTouchStart?: (touch: { isPinch: boolean }) => void;
  onTouchEnd?: () => void;
  /** Markers, polygons, circles and tiles. */
  children?: ReactNode;
};

export type MapMarkerProps = {
  coordinate: Coordinate;
  /** The point of the content that lies on the coordinate, from 0 to 1; else the middle of its lower edge. */
  anchor?: { x: number; y: number };
  /** What the content looks like, in any words. Phones show a picture of it and take a new one only when this changes. */
  look?: string;
  /** Markers with a higher number lie above the others. */
  zIndex?: number;
  /** What a screen reader says. */
  label?: string;
  onPress?: () => void;
  children: ReactNode;
};

type ShapeStyle = { strokeColor: string; strokeWidth: number; fillColor: string };

export type MapPolygonProps = ShapeStyle & { coordinates: readonly Coordinate[] };

export type MapCircleProps = ShapeStyle & { center: Coordinate; radiusMeters: number };

export type MapTilesProps = {
  /** With {z}, {x} and {y}. */
  urlTemplate: string;
  maximumZoom: number;
  /** Tiles of this zoom are enlarged beyond it. */
  maximumNativeZoom: number;
};
