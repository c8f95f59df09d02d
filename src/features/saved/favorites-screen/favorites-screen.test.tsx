import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { NEVER, of, throwError } from 'rxjs';
import { toFavoriteAddress } from '@/data-access/user/favorite';
import { favoritesService } from '@/data-access/user/favorites-service';
import { type User, UserStatus } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { usersService } from '@/data-access/user/users-service';
import { sampleAddresses } from '@/domain/samples/addresses';
import { sampleCase } from '@/domain/samples/sample-case';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { installBackButton } from '@/platform/back-button/back-button';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { mobileFavoritesStore } from '@/services/mobile-favorites/mobile-favorites-store';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { saveSearchStore } from '@/services/save-search/save-search-store';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';
import { reset, setEntities, setProp, setProps } from '@/state/entity-store';
import { FavoritesScreen } from './favorites-screen';

const Stack = createStackNavigator();

beforeEach(() => {
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});
afterEach(() => act(() => userStore.update(reset())));

it('reports the tab that a link opens, and then each one that is chosen', () => {
  const logPageGroup = jest.spyOn(trackingService, 'logPageGroup').mockImplementation();
  openSearches();
  expect(logPageGroup.mock.calls).toEqual([['Saved|Searches']]);
  fireEvent.press(screen.getByRole('tab', { name: 'Boliger' }));
  expect(logPageGroup.mock.calls).toEqual([['Saved|Searches'], ['Saved|Properties']]);
});

it('closes the homes of a pin when people turn to their searches, and still leads from the list to the map', () => {
  mobileFavoritesStore.update(
    setEntities([toFavoriteAddress({ ...sampleAddresses.onMarket, case: sampleCase })]),
    setProp('ui', (ui) => ({ ...ui, showMap: true })),
  );
  const listeners = new Set<() => boolean>();
  installBackButton({
    onPress: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  });
  openSearches();
  fireEvent.press(screen.getByRole('tab', { name: 'Boliger' }));
  act(() => mobileFavoritesService.updateSelectedMapPinIds([sampleCase.caseID]));
  expect(screen.getByLabelText('Valgte boliger')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('tab', { name: 'Søgninger' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Boliger' }));
  act(() => void [...listeners].at(-1)?.());
  fireEvent.press(screen.getByRole('button', { name: 'Se kort' }));
  expect(screen.getByRole('button', { name: 'Se liste' })).toBeOnTheScreen();
});

it('says that saved searches could not be had, and not that there are none', async () => {
  const fetching = jest.spyOn(usersService, 'fetchSavedSearches');
  fetching.mockReturnValue(throwError(() => new Error('lost')));
  userStore.update(setProps({ status: UserStatus.LoggedIn, user: { username: 'ida' } as User }));
  openSearches();
  expect(await screen.findByText('Vi kunne ikke hente dine gemte søgninger')).toBeOnTheScreen();

  fetching.mockReturnValue(of([]));
  fireEvent.press(screen.getByRole('button', { name: 'Prøv igen' }));
  expect(await screen.findByText(/^Du har ingen gemte søgninger/)).toBeOnTheScreen();
});

it('repeats a saved search, and lets it be changed', async () => {
  const saved = {
    searchID: 'saved',
    query: { scope: 'RENT' as const, municipalities: ['Odense'] },
    metadata: { name: 'Lejlighed på Fyn' },
    isSaved: true,
  };
  userSearchesStore.update(setProp('savedSearches', [saved]));
  // Without a session, the login would open.
  jest.spyOn(usersService, 'getSession').mockReturnValue(NEVER);
  openSearches();
  fireEvent.press(screen.getByRole('button', { name: 'Flere muligheder for Lejlighed på Fyn' }));
  expect(saveSearchStore.value).toMatchObject({ search: saved, ui: { isModalOpen: true } });
  fireEvent.press(screen.getByRole('link', { name: /^Lejlighed på Fyn/ }));
  expect(mobileSearchStore.value.filters).toMatchObject({
    scope: 'rent',
    municipalities: [{ name: 'Odense' }],
  });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SearchResults'));
});

it.each([
  ['Lav en søgning her', UserStatus.LoggedIn, 'SearchIndex'],
  ['Log ind', UserStatus.Anonymous, 'Login'],
])('leads from a page without homes by "%s" to how to get some', async (name, status, route) => {
  jest.spyOn(favoritesService, 'fetchFavorites').mockReturnValue(of([]));
  const user = status === UserStatus.LoggedIn ? ({ email: 'ida@mail.example' } as User) : undefined;
  userStore.update(setProps({ status, user }));
  openSearches();
  fireEvent.press(screen.getByRole('tab', { name: 'Boliger' }));
  fireEvent.press(await screen.findByRole('button', { name }));
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
});

it('asks for leave to send news about the kind of things that is on screen', () => {
  const question = /^Giv os lov til/;
  openSearches();
  act(() => userStore.update(setProps({ consent: { favorites: true, searches: false } })));
  expect(screen.getByText(question)).toHaveTextContent(/gemte søgninger/);
  act(() => userStore.update(setProps({ consent: { favorites: false, searches: true } })));
  expect(screen.queryByText(question)).toBeNull();
  fireEvent.press(screen.getByRole('tab', { name: 'Boliger' }));
  expect(screen.getByText(question)).toHaveTextContent(/gemte boliger/);
});

function openSearches() {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="favorites" component={FavoritesScreen} initialParams={{ tab: 'searches' }} />
        <Stack.Screen name="SearchIndex">{() => null}</Stack.Screen>
        <Stack.Screen name="SearchResults">{() => null}</Stack.Screen>
        <Stack.Screen name="Login">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
