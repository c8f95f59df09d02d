import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { Routes } from '@/foundation/routes';
import { installBackButton } from '@/platform/back-button/back-button';
import { OnboardingIntro } from './onboarding-intro';

const Stack =
  createStackNavigator<Pick<Routes, 'PresentationOnMarketAddress' | 'Login' | 'OnboardingIntro'>>();
const ROUTES = [
  { name: 'PresentationOnMarketAddress', params: { caseID: '1' } },
  { name: 'Login' },
  { name: 'OnboardingIntro' },
];

jest.useFakeTimers();

it.each(['"Fortsæt"', 'the back button'])('leads past the login to the home behind it by %s', (way) => {
  let pressBack: (() => boolean) | undefined;
  installBackButton({
    onPress: (listener) => {
      pressBack = listener;
      return () => {};
    },
  });
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: ROUTES, index: 2 }}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="PresentationOnMarketAddress">{() => null}</Stack.Screen>
        <Stack.Screen name="Login">{() => null}</Stack.Screen>
        <Stack.Screen name="OnboardingIntro" component={OnboardingIntro} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  if (way === 'the back button') act(() => void pressBack?.());
  else fireEvent.press(screen.getByRole('button', { name: 'Fortsæt' }));
  act(() => jest.advanceTimersByTime(5000));
  expect(navigationRef.getCurrentRoute()?.name).toBe('PresentationOnMarketAddress');
});
