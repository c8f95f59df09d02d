import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { screenLayout } from './screen-layout';

let isBroken = true;

function Home() {
  if (isBroken) throw new Error('A home without an address');
  return <Text>Parkvej 23</Text>;
}

it('replaces a screen that can’t be drawn by a way on', () => {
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
