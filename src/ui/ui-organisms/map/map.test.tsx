import { fireEvent, render, screen } from '@testing-library/react-native';
import { View, type ViewProps } from 'react-native';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { Map as HomesMap } from './map';

jest.mock('@/platform/map/map-view', () => ({ MapView: MockMap }));

function MockMap(props: ViewProps) {
  return <View {...props} testID="map" />;
}

it('begins anew when another screen has covered it before it was ready', () => {
  const page = (isOnScreen: boolean) => (
    <IsOnScreen value={isOnScreen}>
      <HomesMap />
    </IsOnScreen>
  );
  const { rerender } = render(page(true));
  rerender(page(false));
  expect(screen.queryByTestId('map')).toBeNull();
  rerender(page(true));
  fireEvent(screen.getByTestId('map'), 'mapReady');
  rerender(page(false));
  expect(screen.getByTestId('map')).toBeOnTheScreen();
});
