import { createStackNavigator } from '@react-navigation/stack';
import type { LoginRoutes as Routes } from '../foundation/routes';
import { returnToOpenScreen, STACK_SCREENS } from './navigation-rules';
import { screenLayout } from './screen-layout';
import { SCREENS } from './screens';

const Stack = createStackNavigator<Routes>();

export function LoginRoutes() {
  return (
    <Stack.Navigator
      screenOptions={STACK_SCREENS}
      screenLayout={screenLayout}
      UNSTABLE_router={returnToOpenScreen}
    >
      <Stack.Screen name="Login/index" component={SCREENS['Login/index']} />
      <Stack.Screen name="LoginWelcome" component={SCREENS.LoginWelcome} />
      <Stack.Screen name="LoginSignUp" component={SCREENS.LoginSignUp} />
      <Stack.Screen name="LoginSignIn" component={SCREENS.LoginSignIn} />
      <Stack.Screen name="LoginResetPassword" component={SCREENS.LoginResetPassword} />
    </Stack.Navigator>
  );
}
