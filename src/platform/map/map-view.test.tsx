import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type Ref, useImperativeHandle } from 'react';
import { View, type ViewProps } from 'react-native';
import { MapView } from './map-view';
import type { MapHandle } from './map-view.types';

const mockGo = jest.fn();
const mockCorners = jest.fn(async () => ({}));
jest.mock('react-native-maps', () => ({ __esModule: true, default: MockMap }));

function MockMap({ ref, ...props }: ViewProps & { ref: Ref<object> }) {
  useImperativeHandle(ref, () => ({ animateToRegion: mockGo, getMapBoundaries: mockCorners }));
  return <View {...props} testID="map" />;
}

const DENMARK = { latitude: 56, longitude: 11, latitudeDelta: 4, longitudeDelta: 8 };
const AARHUS = { latitude: 56.15, longitude: 10.2, latitudeDelta: 0.2, longitudeDelta: 0.3 };

it('still goes where it was sent while another screen covered it, unless people have moved it since', () => {
  const map = createRef<MapHandle>();
  render(<MapView ref={map} initialRegion={DENMARK} />);
  const comeBack = () => {
    mockGo.mockClear();
    fireEvent(screen.getByTestId('map'), 'mapReady');
    return mockGo.mock.calls;
  };
  expect(comeBack()).toEqual([]);
  map.current?.animateToRegion(AARHUS);
  expect(comeBack()).toEqual([[AARHUS, 0]]);
  fireEvent(screen.getByTestId('map'), 'touchStart', { nativeEvent: { touches: [{}] } });
  expect(comeBack()).toEqual([]);
});

it('is not asked for its corners before it is ready', async () => {
  const map = createRef<MapHandle>();
  render(<MapView ref={map} initialRegion={DENMARK} />);
  await map.current?.getMapBoundaries();
  expect(mockCorners).toHaveBeenCalledTimes(0);
  fireEvent(screen.getByTestId('map'), 'mapReady');
  await map.current?.getMapBoundaries();
  expect(mockCorners).toHaveBeenCalledTimes(1);
});
