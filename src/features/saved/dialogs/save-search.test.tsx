import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { userStore } from '@/data-access/user/user-store';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { saveSearchService } from '@/services/save-search/save-search-service';
import { saveSearchStore } from '@/services/save-search/save-search-store';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';
import { setProp } from '@/state/entity-store';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { SaveSearch } from './save-search';

const Stack = createStackNavigator();

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation(() => {});
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

const fyn = { searchID: 'a', query: {}, metadata: { name: 'Fyn' } };

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <SheetHost>
        <Stack.Navigator>
          <Stack.Screen name="favorites">{() => null}</Stack.Screen>
          <Stack.Screen name="PresentationOnMarketAddress">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </SheetHost>
      <SaveSearch />
    </NavigationContainer>,
  );
});

it('gives way to the home of a message that is tapped', () => {
  act(() => {
    saveSearchService.update({ ...fyn, isSaved: true });
    saveSearchService.openModal();
  });
  expect(screen.getByLabelText('Navn på søgning')).toBeOnTheScreen();
  act(() => navigationRef.navigate('PresentationOnMarketAddress', { caseID: 'a' }));
  expect(screen.queryByLabelText('Navn på søgning')).toBeNull();
});

it('asks for consent before alerts of a saved search can be switched on', () => {
  act(() => {
    userStore.update(setProp('consent', { searches: false, favorites: true }));
    saveSearchService.update({
      ...fyn,
      isSaved: true,
      metadata: { name: 'Fyn', subscribe: { email: false, pushNotification: false } },
    });
    saveSearchService.openModal();
  });
  const push = () => screen.getByRole('switch', { name: /^Push/ });
  expect(screen.getByRole('switch', { name: 'Samtykke til beskeder' })).toBeOnTheScreen();
  expect(push()).toHaveProp('disabled', true);
  act(() => userStore.update(setProp('consent', { searches: true, favorites: true })));
  expect(push()).toHaveProp('disabled', false);
});

it('keeps what was typed when people put off saving a search that could not be saved', () => {
  act(() => {
    userSearchesStore.update(setProp('unsavedSearches', [fyn]));
    saveSearchStore.update(setProp('search', fyn));
    saveSearchService.openModal();
  });
  fireEvent.changeText(screen.getByLabelText('Navn på søgning'), 'Drømmen');
  fireEvent.press(screen.getByRole('button', { name: 'Luk' }));
  expect(screen.queryByLabelText('Navn på søgning')).toBeNull();
  expect(userSearchesStore.value.unsavedSearches).toEqual([{ ...fyn, metadata: { name: 'Drømmen' } }]);
});

it('goes on showing a new name that turns out to be refused while the sheet is open', () => {
  act(() => {
    saveSearchService.update({ ...fyn, isSaved: true });
    saveSearchService.openModal();
  });
  act(() => saveSearchService.typeName('Drømmen'));
  expect(screen.getByLabelText('Navn på søgning')).toHaveProp('value', 'Drømmen');
});
