import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { interactionsService } from '@/data-access/interactions/interactions-service';
import { UserStatus } from '@/data-access/user/user';
import { userTokensService } from '@/data-access/user/user-tokens-service';
import { usersService } from '@/data-access/user/users-service';
import { installForeground } from '@/platform/foreground/foreground';
import { phoneForeground } from '@/platform/foreground/phone-foreground';
import { httpClient } from '@/platform/http/http-client';
import { createMemoryPush } from '@/platform/push/memory-push';
import { installPush, type PushMessage } from '@/platform/push/push';
import { createMemoryStorage } from '@/platform/storage/memory-storage';
import { installStorage, storage } from '@/platform/storage/storage';
import { navigationRef } from '../../mobile-app-state/navigation-ref';
import type { Routes } from '../../routes';
import { useMobileAppBoot } from './use-mobile-app-boot';

const SPLASH_MS = 1000;
const Stack = createStackNavigator<Routes>();
const Page = () => null;

function App({ isNavigationThere = true }) {
  const { isLoading } = useMobileAppBoot(navigationRef, SPLASH_MS);
  return (
    <>
      {isLoading && <Text>Splash</Text>}
      {isNavigationThere && (
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            <Stack.Screen name="search" component={Page} />
            <Stack.Screen name="Login" component={Page} />
            <Stack.Screen name="PresentationOnMarketAddress" component={Page} />
            <Stack.Screen name="PresentationSoldAddress" component={Page} />
            <Stack.Screen name="presentation-gallery" component={Page} />
            <Stack.Screen name="no-internet" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      )}
    </>
  );
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isSplashThere = () => screen.queryByText('Splash') !== null;
const launchedBy = (initialNotification: PushMessage | null) =>
  installPush(createMemoryPush({ initialNotification }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  installStorage(createMemoryStorage({ '@vrn_generic': '{"beenOpenedBefore":true}' }));
  launchedBy(null);
});

it.each([
  ['there was none', async () => null, 0],
  ['asking for it fails', () => Promise.reject(new Error('no service')), 0],
  ['no answer ever comes', () => new Promise<null>(() => {}), 3000],
])(
  'lets go of the splash when, of a launch notification, %s',
  async (_case, getInitialNotification, waitMs) => {
    installPush({ ...createMemoryPush(), getInitialNotification });
    render(<App />);
    await pass(waitMs);
    await pass(SPLASH_MS - 10);
    expect(isSplashThere()).toBe(true);
    await pass(20);
    expect(isSplashThere()).toBe(false);
  },
);

it('welcomes people at their first start only, also when the first screen takes its time', async () => {
  installStorage(createMemoryStorage());
  const app = render(<App isNavigationThere={false} />);
  await pass(100);
  app.rerender(<App />);
  await pass(SPLASH_MS);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Login',
    params: { screen: 'LoginWelcome' },
  });
  app.unmount();

  render(<App />);
  await pass(SPLASH_MS);
  expect(navigationRef.getCurrentRoute()?.name).toBe('search');
});

it('opens the home whose notification started the app, and reports the tap', async () => {
  const register = jest.spyOn(interactionsService, 'register').mockImplementation();
  const data = { route: 'address', caseID: 'c', addressID: 'a', action: 'favorite_property_on_market' };
  launchedBy({ data });
  render(<App />);
  await pass(SPLASH_MS - 10);

  expect(isSplashThere()).toBe(true);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'PresentationOnMarketAddress',
    params: { caseID: 'c', fromPushNotification: true },
  });
  expect(register.mock.calls).toEqual([
    [{ type: 'click_saved_address_on_market_again', source: 'android_app', caseID: 'c' }],
  ]);
});

it.each([
  [{ route: 'sold-address', addressID: 'a' }, 'PresentationSoldAddress'],
  [{ route: 'address', addressID: 'a' }, 'search'],
  [undefined, 'PresentationOnMarketAddress'],
])('goes from an open presentation to what a tap on %j asks for', async (data, route) => {
  const push = createMemoryPush();
  installPush(push);
  render(<App />);
  await pass(SPLASH_MS);
  act(() => navigationRef.navigate('PresentationOnMarketAddress', { caseID: 'old' }));

  push.open({ data });
  await pass(0);

  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
});

it('leads back to the search from the home of a tap, though the pictures of another one were open', async () => {
  const push = createMemoryPush();
  installPush(push);
  render(<App />);
  await pass(SPLASH_MS);
  act(() => navigationRef.navigate('PresentationOnMarketAddress', { caseID: 'old' }));
  act(() => navigationRef.navigate('presentation-gallery', { caseID: 'old' }));

  push.open({ data: { route: 'address', caseID: 'new' } });
  await pass(0);

  const routes = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(routes?.slice(-2)).toEqual(['search', 'PresentationOnMarketAddress']);
});

it('has notifications sent to this device for whoever signs in, and keeps its address out of the log', async () => {
  const store = jest.spyOn(userTokensService, 'store').mockImplementation();
  installPush(createMemoryPush({ token: 'secret-device-token' }));
  render(<App />);
  await pass(SPLASH_MS);
  expect(await storage.getItem('@vrn_messaging')).toBe('"secret-device-token"');
  expect(store).toHaveBeenCalledTimes(1);

  await act(async () => usersService.setStatus(UserStatus.LoggedIn));
  expect(store.mock.calls).toEqual([['secret-device-token'], ['secret-device-token']]);
  expect(JSON.stringify(jest.mocked(console.log).mock.calls)).not.toContain('secret');
});

it('asks again for the address of a device that has none yet', async () => {
  const store = jest.spyOn(userTokensService, 'store').mockImplementation();
  store.mockClear();
  const getToken = jest
    .fn()
    .mockRejectedValueOnce(new Error('No APNS token'))
    .mockResolvedValue('late-device-token');
  installPush({ ...createMemoryPush(), getToken });
  render(<App />);
  await pass(0);
  expect(store).not.toHaveBeenCalled();
  await pass(1000);
  expect(store.mock.calls).toEqual([['late-device-token']]);
});

it('opens the page about a lost connection, while the request fails as ever', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch');
  render(<App />);
  await pass(SPLASH_MS);

  fetch.mockResolvedValue(new Response('', { status: 500 }));
  await expect(httpClient.get('https://homes.example/a', { isToPortal: true })).rejects.toThrow('500');
  fetch.mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(httpClient.get('https://valuations.example/a')).rejects.toThrow('Network Error');
  expect(navigationRef.getCurrentRoute()?.name).toBe('search');

  const headers = { authorization: 'Bearer secret' };
  await act(() =>
    expect(httpClient.get('https://homes.example/a', { headers, isToPortal: true })).rejects.toThrow(
      'Network Error',
    ),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe('no-internet');
  expect(JSON.stringify(jest.mocked(console.log).mock.calls)).not.toContain('secret');
  fetch.mockRestore();
});

it.each([
  ['opens that page after a short look at another app', 2000, 'no-internet'],
  ['takes nothing for a lost connection that the app has slept through', 3_600_000, 'search'],
])('%s', async (_, hiddenMs, route) => {
  const [, tell] = jest.mocked(AppState.addEventListener).mock.calls[0] ?? [];
  installForeground(phoneForeground);
  render(<App />);
  await pass(SPLASH_MS);
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    tell?.('background');
    jest.setSystemTime(Date.now() + hiddenMs);
    tell?.('active');
    throw new TypeError('The network connection was lost.');
  });
  await act(() =>
    expect(httpClient.get('https://homes.example/a', { isToPortal: true })).rejects.toThrow('Network Error'),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  fetch.mockRestore();
});
