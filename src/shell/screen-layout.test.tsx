import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { useStored } from '@/state/use-stored';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { screenLayout } from './screen-layout';

let isBroken = false;

function Home() {
  if (isBroken) throw new Error('A home without an address');
  return <Text>Parkvej 23</Text>;
}

it('replaces a screen that can’t be drawn by a way on', () => {
  isBroken = true;
  const log = jest.spyOn(console, 'error').mockImplementation();
  const Stack = createStackNavigator();
  render(
    <NavigationContainer>
      <Stack.Navigator screenLayout={screenLayout}>
        <Stack.Screen name="address" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('Hov, noget gik galt')).toBeOnTheScreen();
  expect(log).toHaveBeenCalledTimes(1);

  isBroken = false;
  fireEvent.press(screen.getByRole('button', { name: 'Prøv igen' }));
  expect(screen.getByText('Parkvej 23')).toBeOnTheScreen();
});

it('keeps a dialog out of the way of the screen that a message opens, and brings it back', () => {
  jest.useFakeTimers();
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<{ gallery: undefined; address: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <SheetHost>
        <Stack.Navigator screenLayout={screenLayout}>
          <Stack.Screen name="gallery" component={Gallery} />
          <Stack.Screen name="address" component={Home} />
        </Stack.Navigator>
      </SheetHost>
    </NavigationContainer>,
  );
  expect(screen.getByText('Billede 1')).toBeOnTheScreen();
  act(() => navigation.navigate('address'));
  expect(screen.queryByText('Billede 1')).toBeNull();
  expect(screen.getByText('Parkvej 23')).toBeOnTheScreen();
  act(() => navigation.goBack());
  expect(screen.getByText('Billede 1')).toBeOnTheScreen();
  jest.useRealTimers();
});

it('leaves a screen as it was while it goes away', () => {
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<{ start: undefined; results: undefined }>();
  render(
    // Whoever is back at the start begins a new search.
    <NavigationContainer ref={navigation} onStateChange={(state) => state?.index === 0 && place$.next('')}>
      <Stack.Navigator screenLayout={screenLayout}>
        <Stack.Screen name="start" component={Home} />
        <Stack.Screen name="results" component={Results} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('results'));
  act(() => place$.next('Odense C'));
  act(() => navigation.goBack());
  expect(onShow.mock.calls).toEqual([['Odense'], ['Odense C']]);
});

const place$ = new BehaviorSubject('Odense');
const onShow = jest.fn();

function Results() {
  const place = useStored(place$);
  useEffect(() => onShow(place), [place]);
  return null;
}

function Gallery() {
  return (
    <Dialog isVisible label="Billeder">
      <Text>Billede 1</Text>
    </Dialog>
  );
}
