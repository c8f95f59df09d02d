import { type RefObject, useEffect, useEffectEvent, useMemo } from 'react';
import type { Subject } from 'rxjs';
import type { MapPinRecord } from '@/data-access/search/map-store';
import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { groupPins, type PinGroup } from '@/foundation/mobile-utils/group-pins';
import { mapRegionToBbox } from '@/foundation/mobile-utils/map-region';
import { toCoordinates } from '@/foundation/mobile-utils/to-coordinates';
import type { Coordinate, MapHandle, Region } from '@/platform/map/map-view.types';
import { olderTilesUrl } from './older-tiles-url';

/** Beyond it the map shows more than the country. */
const MAX_DELTA = 30;

export type MapState = { polygon?: { coordinates: Coordinate[] } | null };

/** A search whose homes the map shows. */
export type PinsFunctionality = {
  filters?: Partial<SearchFilters>;
  shouldShowPins?: boolean;
  mapPins?: readonly MapPinRecord[];
  activePins?: readonly MapPinRecord[];
  onClickPin?: (ids: string[]) => void;
  onChangeBounds?: (box: BoundingBox) => void;
};

type Options = {
  map?: RefObject<MapHandle | null>;
  drawMode?: boolean;
  onFinishDraw?: () => void;
  polygonPoint$?: Subject<Coordinate>;
  /** The map shows a single home, and no others can be pressed. */
  singleMarkerView?: object;
  pinsFunctionality?: PinsFunctionality;
  mapState?: MapState;
  setMapState?: (state: MapState) => void;
  searchType?: string;
};

/** How the older map behaves. */
export function useMapFunctionality({
  map,
  drawMode = false,
  onFinishDraw,
  polygonPoint$,
  singleMarkerView,
  pinsFunctionality,
  mapState,
  setMapState,
  searchType,
}: Options) {
  const { filters, mapPins, activePins, shouldShowPins } = pinsFunctionality ?? {};
  const groups = useMemo(() => groupPins(mapPins ?? []), [mapPins]);
  const endPoint = useMemo(() => olderTilesUrl(searchType, filters), [searchType, filters]);

  const showPolygon = useEffectEvent((coordinates: Coordinate[] = []) =>
    setMapState?.({ polygon: coordinates.length > 0 ? { coordinates } : null }),
  );

  useEffect(() => {
    if (drawMode) showPolygon();
  }, [drawMode]);

  useEffect(() => showPolygon(toCoordinates(filters?.polygon)), [filters]);

  const onMarkerPress = (group: PinGroup) => {
    if (singleMarkerView) return;
    const { lat, lon } = group[0].coordinates;
    map?.current?.animateToRegion({
      latitude: lat,
      longitude: lon,
      latitudeDelta: 0.005,
      longitudeDelta: 0.0012,
    });
    pinsFunctionality?.onClickPin?.(group.map(({ id }) => id));
  };

  const handleMapMovement = (region: Region) => {
    if (region.latitudeDelta > MAX_DELTA || region.longitudeDelta > MAX_DELTA) return;
    pinsFunctionality?.onChangeBounds?.(mapRegionToBbox(region));
  };

  return {
    overlayType: shouldShowPins ? ('pins' as const) : ('tiles' as const),
    endPoint,
    mapPins: groups,
    activePin: toActivePin(activePins?.[0]),
    onMarkerPress,
    handleMapMovement,
    onDraw: ({ coordinate }: { coordinate: Coordinate }) => polygonPoint$?.next(coordinate),
    onTouchEnd: () => {
      if (drawMode) onFinishDraw?.();
    },
    mapState,
  };
}

function toActivePin(pin: MapPinRecord | undefined): MapPinRecord | undefined {
  if (!pin) return undefined;
  const caseID = 'caseID' in pin ? pin.caseID : undefined;
  const addressID = 'addressID' in pin ? pin.addressID : undefined;
  return { ...pin, id: caseID || addressID || pin.id };
}
