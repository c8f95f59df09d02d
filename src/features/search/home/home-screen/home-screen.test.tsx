import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { UserSearchStats } from '@/data-access/user/user-search-stats';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { userConfigService } from '@/foundation/mobile-user-config/user-config-service';
import { UserConfig, userConfigStore } from '@/foundation/mobile-user-config/user-config-store';
import type { SearchRoutes } from '@/foundation/routes';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { reset, setProps } from '@/state/entity-store';
import { homeStore } from '../home-store';
import { HomeScreen } from './home-screen';

const Stack = createStackNavigator<SearchRoutes>();
const Nothing = () => null;
const search = (name: string) => ({ searchID: name, query: {}, metadata: { name } }) as UserSearchStats;

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

beforeEach(async () => {
  mobileSearchStore.update(reset());
  homeStore.update(reset());
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="SearchIndex" component={HomeScreen} />
        <Stack.Screen name="SearchResults" component={Nothing} />
        <Stack.Screen name="Search" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
});

it.each([
  ['Til salg', 'on_market'],
  ['Til leje', 'rent'],
])('finds homes in a town for those who have not searched yet: %s', (tab, scope) => {
  fireEvent.press(screen.getByRole('tab', { name: tab }));
  fireEvent.press(screen.getByRole('button', { name: 'Odense' }));
  expect(mobileSearchStore.value.filters).toMatchObject({ scope, municipalities: [{ name: 'Odense' }] });
  act(() => jest.advanceTimersByTime(0));
  expect(navigationRef.getCurrentRoute()?.name).toBe('SearchResults');
});

it('begins a new search for another kind of home, and for no other press', () => {
  act(() => mobileSearchService.updateFilters({ priceMax: 2_000_000 }));
  fireEvent.press(screen.getByRole('tab', { name: 'Til salg' }));
  expect(mobileSearchStore.value.filters.priceMax).toBe(2_000_000);
  fireEvent.press(screen.getByRole('tab', { name: 'Solgte' }));
  expect(mobileSearchStore.value.filters.scope).toBe('sold');
  expect(mobileSearchStore.value.filters.priceMax).toBeUndefined();
});

it('leads to the homes on the map', () => {
  fireEvent.press(screen.getByRole('button', { name: 'Søg på kort' }));
  expect(mobileSearchStore.value.filters.view).toBe('map');
  expect(navigationRef.getCurrentRoute()?.name).toBe('SearchResults');
});

it('repeats and deletes the latest searches and the saved ones', () => {
  const repeat = jest.spyOn(mobileSearchService, 'setFilters');
  act(() =>
    homeStore.update(setProps({ latestSearches: [search('Dragør')], savedSearches: [search('Skagen')] })),
  );
  expect(screen.queryByRole('button', { name: 'Odense' })).toBeNull();
  const remove = jest.spyOn(userSearchesService, 'delete').mockReturnValue();
  fireEvent(screen.getByRole('link', { name: /^Dragør/ }), 'accessibilityAction', {
    nativeEvent: { actionName: 'Slet' },
  });
  expect(remove).toHaveBeenCalledWith(search('Dragør'));
  fireEvent.press(screen.getByRole('tab', { name: 'Gemte søgninger' }));
  fireEvent.press(screen.getByRole('link', { name: /^Skagen/ }));
  expect(repeat).toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(0));
  expect(navigationRef.getCurrentRoute()?.name).toBe('SearchResults');
});

it('keeps the earlier searches at hand for those who look for a home to rent', () => {
  fireEvent.press(screen.getByRole('tab', { name: 'Til leje' }));
  act(() => homeStore.update(setProps({ latestSearches: [search('Dragør')] })));
  expect(screen.getByRole('tab', { name: 'Seneste søgninger' })).toBeOnTheScreen();
});

it('draws the results for a moment to load their code, which counts as no visit', () => {
  const logPageGroup = jest.spyOn(trackingService, 'logPageGroup').mockImplementation();
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  act(() => appService.setLoading(false));
  wait(1000);
  expect(screen.getByRole('button', { name: 'Se kort' })).toBeOnTheScreen();
  wait(3000);
  expect(screen.queryByRole('button', { name: 'Se kort' })).toBeNull();
  expect(logPageGroup).not.toHaveBeenCalled();
});

it('points at the earlier searches once people have answered about cookies', async () => {
  const tip = () => screen.queryByText('Se seneste og gemte søgninger her');
  const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
  act(() => {
    appService.setLoading(false);
    userConfigStore.update(
      setProps({ active: UserConfig.CookiesConsentModal, modals: { cookiesConsent: true } }),
    );
  });
  await wait();
  expect(tip()).toBeNull();
  act(() => userConfigService.setModals({ cookiesConsent: false }));
  await wait();
  expect(tip()).toBeOnTheScreen();
});
