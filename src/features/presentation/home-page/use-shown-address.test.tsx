import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { of } from 'rxjs';
import { addressesService } from '@/data-access/addresses/addresses-service';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { sampleAddresses } from '@/domain/samples/addresses';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { useShownAddress } from './use-shown-address';

const Stack = createStackNavigator();

function Home() {
  return <Text>{useShownAddress('home').loadedAddress?.roadName ?? 'Ikke hentet'}</Text>;
}

it('asks again for a home that did not come once people are back from the page about the lost connection', async () => {
  const fetch = jest.spyOn(addressesService, 'fetchAddressByAddressID').mockReturnValue(of(null));
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="sold-address" component={Home} />
        <Stack.Screen name="no-internet">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate('no-internet'));
  fetch.mockReturnValue(
    of(createAddress({ ...sampleAddresses.offMarket, addressID: 'home', roadName: 'Skolevej' })),
  );
  await act(async () => navigationRef.goBack());
  await screen.findByText('Skolevej');
});
