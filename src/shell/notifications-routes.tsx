import { createStackNavigator } from '@react-navigation/stack';
import type { NotificationsRoutes as Routes } from '../foundation/routes';
import { returnToOpenScreen, STACK_SCREENS } from './navigation-rules';
import { screenLayout } from './screen-layout';
import { SCREENS } from './screens';

const Stack = createStackNavigator<Routes>();

export function NotificationsRoutes() {
  return (
    <Stack.Navigator
      screenOptions={STACK_SCREENS}
      screenLayout={screenLayout}
      UNSTABLE_router={returnToOpenScreen}
    >
      <Stack.Screen name="NotificationsIndex" component={SCREENS.NotificationsIndex} />
      <Stack.Screen name="NotificationsSearch" component={SCREENS.NotificationsSearch} />
    </Stack.Navigator>
  );
}
