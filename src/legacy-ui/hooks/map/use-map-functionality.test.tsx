import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import type { MapPinRecord } from '@/data-access/search/map-store';
import type { PolygonFilter } from '@/domain/search/search-filters';
import { type MapState, type PinsFunctionality, useMapFunctionality } from './use-map-functionality';

const pin = (caseID: string) => ({ id: 'x', caseID, coordinates: { lat: 55, lon: 12 } }) as MapPinRecord;
const region = (latitudeDelta: number, longitudeDelta: number) => ({
  latitude: 55,
  longitude: 12,
  latitudeDelta,
  longitudeDelta,
});

it('tells the search what the map shows, unless that is more than the country', () => {
  const onChangeBounds = jest.fn();
  const { result } = renderHook(() => useMapFunctionality({ pinsFunctionality: { onChangeBounds } }));
  result.current.handleMapMovement(region(30.5, 1));
  result.current.handleMapMovement(region(30, 30));
  expect(onChangeBounds.mock.calls).toEqual([[[-18, 25, 42, 85]]]);
});

it.each([
  [undefined, 1],
  [{}, 0],
])('goes to pressed homes, but not on the map of a single one', (singleMarkerView, calls) => {
  const onClickPin = jest.fn();
  const map = { current: { animateToRegion: jest.fn(), getMapBoundaries: async () => undefined } };
  const pinsFunctionality = { mapPins: [pin('a'), pin('b')], activePins: [pin('b')], onClickPin };
  const { result } = renderHook(() => useMapFunctionality({ map, singleMarkerView, pinsFunctionality }));
  const [group] = result.current.mapPins;
  if (group) result.current.onMarkerPress(group);
  expect(onClickPin).toHaveBeenCalledTimes(calls);
  expect(map.current.animateToRegion).toHaveBeenCalledTimes(calls);
  expect(result.current.activePin?.id).toBe('b');
});

it('shows the drawn area of the search until a new one is drawn', () => {
  const corner = {
    type: 'Feature' as const,
    geometry: { type: 'Point' as const, coordinates: [12, 55] as [number, number] },
    properties: null,
  };
  const polygon: PolygonFilter = { type: 'FeatureCollection', features: [corner] };
  const pinsFunctionality: PinsFunctionality = { filters: { polygon } };
  const { result, rerender } = renderHook(
    ({ drawMode }: { drawMode: boolean }) => {
      const [state, setState] = useState<MapState>({});
      // A new function at every render, as screens like to pass.
      return useMapFunctionality({
        drawMode,
        pinsFunctionality,
        mapState: state,
        setMapState: (next) => setState(next),
      });
    },
    { initialProps: { drawMode: false } },
  );
  expect(result.current.mapState?.polygon?.coordinates).toEqual([{ latitude: 55, longitude: 12 }]);
  act(() => rerender({ drawMode: true }));
  expect(result.current.mapState?.polygon).toBeNull();
});
