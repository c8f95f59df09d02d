import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import type { MoreRoutes as Routes } from '../foundation/routes';
import { returnToOpenScreen, STACK_SCREENS } from './navigation-rules';
import { screenLayout } from './screen-layout';
import { SCREENS } from './screens';

const Stack = createStackNavigator<Routes>();

export function MoreRoutes() {
  return (
    <Stack.Navigator
      screenOptions={STACK_SCREENS}
      screenLayout={screenLayout}
      UNSTABLE_router={returnToOpenScreen}
    >
      <Stack.Screen name="More/index" component={SCREENS['More/index']} />
      <Stack.Group screenOptions={TransitionPresets.SlideFromRightIOS}>
        <Stack.Screen name="MoreAboutApp" component={SCREENS.MoreAboutApp} />
        <Stack.Screen name="MoreConsent" component={SCREENS.MoreConsent} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
