/*
 * Shows homes on a map in one of several ways: given markers, a single home, or a search as tiles
 * or grouped pins. `useMapFunctionality` gets the search, the drawing stream and the map ref, and
 * returns what to overlay and the handlers for touch and movement; the component picks the layers
 * and hands the handlers to `MapView`. While drawing, the map does not scroll, pans go to the hook
 * and the search is hidden, and `PolygonLayer` joins the points of the shared stream.
 */
import type { RefObject } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Subject } from 'rxjs';
import type { AddressType } from '@/api-client/enums';
import type { GisPoint } from '@/api-client/records/gis-point';
import { MapTiles } from '@/platform/map/map-layers';
import { MapView } from '@/platform/map/map-view';
import type { Coordinate, MapHandle, MapViewProps, Region } from '@/platform/map/map-view.types';
import { MarkerPin } from '@/ui/ui-molecules/marker-pin/marker-pin';
import {
  type MapState,
  type PinsFunctionality,
  useMapFunctionality,
} from '../../hooks/map/use-map-functionality';
import { DrawHelperModal } from '../../molecules/draw-helper-modal/draw-helper-modal';
import { MyLocation } from './my-location';
import { PolygonLayer } from './polygon-layer';

export type RNMapProps = {
  style?: StyleProp<ViewStyle>;
  /** Receives the map view. */
  map?: RefObject<MapHandle | null>;
  mapType?: MapViewProps['mapType'];
  initialRegion?: Region;
  onMapReady?: () => void;
  onTouch?: () => void;
  /** The only home on the map. */
  singleMarkerView?: { ll: Coordinate; addressType?: AddressType; priceCash?: number };
  /**
   * Empty entries are skipped. An empty list still hides the search, so leave the prop out to show
   * one.
   */
  caseMarkers?: readonly (CaseMarker | null | undefined)[];
  /** A search, whose homes show as tiles or as pins. */
  pinsFunctionality?: PinsFunctionality;
  searchType?: string;
  /** A finger draws and does not move the map. */
  drawMode?: boolean;
  onFinishDraw?: () => void;
  /**
   * Goes to the hook and to `PolygonLayer`, so that both work on the same stream.
   */
  polygonPoint$?: Subject<Coordinate>;
  showDrawHelper?: boolean;
  myLocation?: Coordinate;
  mapState?: MapState;
  setMapState?: (state: MapState) => void;
};

/**
 * `caseID` is the key of the marker and decides whether it is the selected one, so it must differ
 * between markers.
 */
type CaseMarker = { caseID: string; coordinates: GisPoint; addressType?: AddressType };

/**
 * Where the map opens if the caller gives no region. The deltas are whole spans: 4.93 degrees
 * around 55.84 reach from about 53.4 to 58.3 north.
 */
const DENMARK: Region = {
  latitude: 55.8393626752453,
  longitude: 10.488260654952683,
  latitudeDelta: 4.926027925498033,
  longitudeDelta: 5.45476870198749,
};
/**
 * More than both spans of `DENMARK`, so the default region fits within the limit.
 */
const WIDEST_DEGREES = 10;
const MAX_ZOOM = 20;

export function RNMap({
  style,
  map,
  mapType = 'standard',
  initialRegion = DENMARK,
  onMapReady,
  onTouch,
  singleMarkerView,
  caseMarkers,
  pinsFunctionality,
  drawMode = false,
  polygonPoint$,
  showDrawHelper,
  myLocation,
  ...functionality
}: RNMapProps) {
  // `functionality` holds the props not named in the parameter list, such as `onFinishDraw`,
  // `searchType` and `mapState`. A prop that is named there is missing from it and must be passed
  // by itself, as `map` and `drawMode` are.
  const { overlayType, endPoint, mapPins, activePin, onMarkerPress, handleMapMovement, onDraw, onTouchEnd } =
    useMapFunctionality({
      ...functionality,
      map,
      drawMode,
      singleMarkerView,
      pinsFunctionality,
      polygonPoint$,
    });
  // A single home, given markers and drawing each rule the search out, whatever overlay the hook
  // asks for.
  const showsSearch = !singleMarkerView && !caseMarkers && !drawMode;
  // Without filters the scope is undefined, which counts as not sold, so prices show.
  const hasPrices = pinsFunctionality?.filters?.scope !== 'sold';
  // An active pin may come without a `caseID`, and then no given marker is selected.
  const activeCaseID = activePin && 'caseID' in activePin ? activePin.caseID : undefined;

  return (
    <View style={[styles.container, style]}>
      <MapView
        ref={map}
        style={styles.map}
        mapType={mapType}
        initialRegion={initialRegion}
        maxDelta={WIDEST_DEGREES}
        scrollEnabled={!drawMode}
        onMapReady={onMapReady}
        onRegionChange={handleMapMovement}
        onPanDrag={drawMode ? onDraw : undefined}
        onTouchStart={onTouch}
        onTouchEnd={onTouchEnd}
      >
        {myLocation && <MyLocation position={myLocation} />}
        {caseMarkers?.map(
          (home) =>
            home && (
              <MarkerPin
                key={home.caseID}
                coordinate={toCoordinate(home.coordinates)}
                addressType={home.addressType}
                selected={home.caseID === activeCaseID}
              />
            ),
        )}
        {singleMarkerView && (
          <MarkerPin
            selected
            coordinate={singleMarkerView.ll}
            addressType={singleMarkerView.addressType}
            price={singleMarkerView.priceCash}
          />
        )}
        {showsSearch && overlayType === 'tiles' && (
          <MapTiles urlTemplate={endPoint} maximumZoom={MAX_ZOOM} maximumNativeZoom={MAX_ZOOM} />
        )}
        {showsSearch &&
          overlayType === 'pins' &&
          mapPins.map((group) => {
            // The homes of a group share one pin, and the first stands for its key, position, type
            // and price, so a group must not be empty. The pin is selected when that first home is
            // the active one, while a press hands over the whole group.
            const [home] = group;
            return (
              <MarkerPin
                key={home.id}
                coordinate={toCoordinate(home.coordinates)}
                count={group.length}
                addressType={home.addressType}
                price={hasPrices && 'priceCash' in home ? home.priceCash : undefined}
                selected={home.id === activePin?.id}
                onPress={() => onMarkerPress(group)}
              />
            );
          })}
        <PolygonLayer point$={polygonPoint$} />
      </MapView>
      <DrawHelperModal show={showDrawHelper} />
    </View>
  );
}

/**
 * `singleMarkerView.ll` is already in the form of the map and does not pass through here.
 */
function toCoordinate({ lat, lon }: GisPoint): Coordinate {
  return { latitude: lat, longitude: lon };
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  map: { width: '100%', height: '100%' },
});
