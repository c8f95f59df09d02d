import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import type { MoreRoutes as Routes } from '../foundation/routes';
import { returnToOpenScreen } from './navigation-rules';
import { SCREENS } from './screens';

const Stack = createStackNavigator<Routes>();

export function MoreRoutes() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={returnToOpenScreen}>
      <Stack.Screen name="More/index" component={SCREENS['More/index']} />
      <Stack.Group screenOptions={TransitionPresets.SlideFromRightIOS}>
        <Stack.Screen name="MoreAboutApp" component={SCREENS.MoreAboutApp} />
        <Stack.Screen name="MoreConsent" component={SCREENS.MoreConsent} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
