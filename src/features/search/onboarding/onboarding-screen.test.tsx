import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { RootRoutes } from '@/foundation/routes';
import { OnboardingScreen } from './onboarding-screen';

const Stack = createStackNavigator<RootRoutes>();

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it('asks one question after the other, and then offers to save the search', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="OnboardingFlow" component={OnboardingScreen} />
        <Stack.Screen name="OnboardingSaveSearch">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  for (const question of [
    'Hvad leder du efter?',
    'I hvilket område søger du bolig?',
    'Hvilken boligtype kigger du på?',
    'Hvad må boligen koste?',
  ]) {
    expect(screen.getByRole('heading', { name: question })).toBeOnTheScreen();
    // Only a second tap comes sooner.
    act(() => jest.advanceTimersByTime(1000));
    fireEvent.press(screen.getByRole('button', { name: /^Fortsæt/ }));
  }
  expect(navigationRef.getCurrentRoute()?.name).toBe('OnboardingSaveSearch');
});
