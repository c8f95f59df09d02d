import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { Routes } from '@/foundation/routes';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';
import { reset } from '@/state/entity-store';
import { ContentSearchScope } from './content-search-scope';
import { ContentSearchTerm } from './content-search-term';
import { OnboardingScreen } from './onboarding-screen';
import { onboardingStore } from './onboarding-store';
import { SaveSearchScreen } from './save-search-screen';

const Stack =
  createStackNavigator<Pick<Routes, 'OnboardingFlow' | 'OnboardingSaveSearch' | 'SearchResults'>>();

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it('asks one question after the other, offers to save the search, and shows its homes', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="OnboardingFlow" component={OnboardingScreen} />
        <Stack.Screen name="OnboardingSaveSearch" component={SaveSearchScreen} />
        <Stack.Screen name="SearchResults">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  for (const question of [
    'Hvad leder du efter?',
    'I hvilket område søger du bolig?',
    'Hvilken boligtype kigger du på?',
    'Hvad må boligen koste?',
    'Lad os gemme din søgning',
  ]) {
    expect(screen.getByRole('heading', { name: question })).toBeOnTheScreen();
    // Only a second tap comes sooner.
    await act(async () => jest.advanceTimersByTime(1000));
    fireEvent.press(screen.getByRole('button', { name: /^Fortsæt/ }));
  }
  expect(navigationRef.getCurrentRoute()?.name).toBe('SearchResults');
});

it('keeps the answers of whoever ends before the last question among their latest searches', async () => {
  onboardingStore.update(reset());
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="OnboardingFlow" component={OnboardingScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const goOn = async () => {
    await act(async () => jest.advanceTimersByTime(1000));
    fireEvent.press(screen.getByRole('button', { name: /^Fortsæt/ }));
  };
  await goOn();
  act(() => mobileSearchService.addSearchTag({ municipalities: { itemName: 'Ribe', groupName: 'Kommune' } }));
  await goOn();
  act(() => mobileSearchService.updateFilters({ addressTypes: ['villa'] }));
  act(() => mobileSearchService.resetFilters());
  expect(userSearchesStore.value.unsavedSearches.map(({ metadata }) => metadata.name)).toEqual([
    'Ribe, villa',
  ]);
});

it('keeps the later answers of whoever confirms the first one, and no others', () => {
  mobileSearchService.setFilters({ priceMax: 2_000_000 });
  render(<ContentSearchScope />);
  fireEvent.press(screen.getByRole('radio', { name: 'Boliger til salg' }));
  expect(mobileSearchStore.value.filters.priceMax).toBe(2_000_000);
  fireEvent.press(screen.getByRole('radio', { name: 'Boliger til leje' }));
  expect(mobileSearchStore.value.filters).not.toHaveProperty('priceMax', 2_000_000);
});

it('leaves no text behind in the search that was given up', () => {
  const { unmount } = render(<ContentSearchTerm />);
  fireEvent.changeText(screen.getByPlaceholderText(/^Søg på vej/), 'Frederiksberg');
  expect(mobileSearchStore.value.query).toBe('Frederiksberg');
  unmount();
  expect(mobileSearchStore.value.query).toBe('');
});
