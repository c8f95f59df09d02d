import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { pointsOfInterestStore } from '@/data-access/points-of-interest/points-of-interest-store';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { sampleAddresses } from '@/domain/samples/addresses';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { userConfigStore } from '@/foundation/mobile-user-config/user-config-store';
import { httpClient } from '@/platform/http/http-client';
import { addEntities, setProp } from '@/state/entity-store';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { TravelTimesSection } from './travel-times';

const Stack = createStackNavigator();
const address = { ...createAddress(sampleAddresses.onMarket), coordinates: { lat: 55.4, lon: 10.4 } };

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

it('tells how long it takes to places that come later than the page, until they are deleted', async () => {
  jest.spyOn(toastsService, 'showSuccess').mockReturnValue();
  const targets = [{ id: 'work', travelTime: 600, length: 5000 }];
  const ask = jest
    .spyOn(httpClient, 'post')
    .mockResolvedValue({ status: 200, headers: {}, data: [{ targets }] });
  showPage();
  expect(ask).not.toHaveBeenCalled();

  const work = { userPointOfInterestID: 'work', name: 'Arbejde|Skolevej 1', location: { lat: 55, lon: 10 } };
  await act(async () => pointsOfInterestStore.update(addEntities(work)));
  expect(screen.getByText(/^10m\. /)).toBeOnTheScreen();
  expect(ask).toHaveBeenCalledTimes(1);

  // Whoever has looked at many homes still gets what they ask for.
  act(() => userConfigStore.update(setProp('travelTimes', { calculationsCount: 6 })));
  await act(async () => fireEvent.press(screen.getByRole('tab', { name: 'På cykel' })));
  expect(ask).toHaveBeenCalledTimes(2);

  await act(async () =>
    fireEvent.press(screen.getByRole('button', { name: 'Slet Arbejde' }), {
      timeStamp: performance.now() + 1000,
    }),
  );
  expect(pointsOfInterestStore.value.entities.size).toBe(0);
});

it('asks for no new place on a page that takes the place of the one where that was begun', () => {
  showPage();
  fireEvent.press(screen.getByRole('button', { name: 'Se rejsetid fra boligen' }));
  expect(screen.getByText('Fra addresse')).toBeOnTheScreen();
  act(() => navigationRef.dispatch(StackActions.replace('address')));
  expect(screen.queryByText('Fra addresse')).toBeNull();
});

function showPage() {
  render(
    <NavigationContainer ref={navigationRef}>
      <SheetHost>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="address">{() => <TravelTimesSection address={address} />}</Stack.Screen>
        </Stack.Navigator>
      </SheetHost>
    </NavigationContainer>,
  );
}
