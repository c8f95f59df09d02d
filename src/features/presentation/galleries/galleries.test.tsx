import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { addressesStore } from '@/data-access/addresses/addresses-store';
import { casesStore } from '@/data-access/cases/cases-store';
import { favoritesStore } from '@/data-access/user/favorites-store';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { createCase } from '@/domain/domain-cases/create-case';
import { sampleAddresses } from '@/domain/samples/addresses';
import { sampleCase } from '@/domain/samples/sample-case';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { addEntities, reset, setProp } from '@/state/entity-store';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { PresentationGallery } from './presentation-gallery';
import { PresentationSoldGallery } from './presentation-sold-gallery';

const Stack = createStackNavigator();
const home = createCase(sampleCase);
const address = createAddress(sampleAddresses.offMarket);

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it.each<[string, ComponentType<never>, object, string?]>([
  ['a home for sale', PresentationGallery, { caseID: home.caseID }, home.address?.addressID],
  ['a sold home', PresentationSoldGallery, { addressID: address.addressID }, address.addressID],
])(
  'shows the pressed picture of %s large, and saves the home by its heart',
  async (_, Gallery, params, addressID) => {
    favoritesStore.update(reset());
    casesStore.update(addEntities(home));
    addressesStore.update(addEntities(address));
    const save = jest.spyOn(mobileFavoritesService, 'toggleAddress').mockReset();
    render(
      <SheetHost>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="gallery" component={Gallery as ComponentType} initialParams={params} />
          </Stack.Navigator>
        </NavigationContainer>
      </SheetHost>,
    );
    await act(async () => {});
    fireEvent.press(screen.getByRole('button', { name: /^Gem / }));
    expect(save).toHaveBeenCalledWith(expect.objectContaining({ addressID }));
    act(() => favoritesStore.update(setProp('addressIDs', [addressID ?? ''])));
    expect(screen.getByRole('button', { name: /^Fjern / })).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: /^Billede 2 af/ }));
    expect(screen.getByText(/^2\/\d+$/)).toBeOnTheScreen();
  },
);
