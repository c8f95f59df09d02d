import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import { useClosedByBack } from './use-closed-by-back';

jest.mock('../mobile-utils/platform-flags', () => ({ isIOS: true }));

const Stack = createStackNavigator();
const close = () => {};

type PageProps = { isMapOpen: boolean; isPinOpen: boolean };

function Page({ isMapOpen, isPinOpen }: PageProps) {
  useClosedByBack(isMapOpen, close);
  useClosedByBack(isPinOpen, close);
  return null;
}

it('lets no swipe leave a page on iPhones until all that is open on it is closed', () => {
  let canSwipe: boolean | undefined;
  const readOptions = ({ options }: { options: { gestureEnabled?: boolean } }) => {
    canSwipe = options.gestureEnabled;
    return null;
  };
  const show = (open: PageProps) => (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ header: readOptions }}>
        <Stack.Screen name="Page">{() => <Page {...open} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  const { rerender } = render(show({ isMapOpen: true, isPinOpen: true }));
  rerender(show({ isMapOpen: true, isPinOpen: false }));
  expect(canSwipe).toBe(false);
  rerender(show({ isMapOpen: false, isPinOpen: false }));
  expect(canSwipe).toBe(true);
});
