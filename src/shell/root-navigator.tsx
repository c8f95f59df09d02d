import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import type { RootRoutes } from '../foundation/routes';
import { LoginRoutes } from './login-routes';
import { returnToOpenScreen, STACK_SCREENS } from './navigation-rules';
import { screenLayout } from './screen-layout';
import { SCREENS } from './screens';
import { TabRoutes } from './tab-routes';
import { useForcedUpdate } from './use-forced-update';

const Stack = createStackNavigator<RootRoutes>();

const MODAL: StackNavigationOptions = {
  presentation: 'modal',
  // These are pulled down by their header.
  gestureResponseDistance: 135,
  ...TransitionPresets.ModalSlideFromBottomIOS,
};

/** The tabs, and everything that opens above them. */
export function RootNavigator() {
  useForcedUpdate();
  return (
    <Stack.Navigator
      screenOptions={STACK_SCREENS}
      screenLayout={screenLayout}
      UNSTABLE_router={returnToOpenScreen}
    >
      <Stack.Screen name="tabs" component={TabRoutes} />
      <Stack.Group screenOptions={MODAL}>
        <Stack.Screen name="Login" component={LoginRoutes} />
        <Stack.Screen name="CalculateMortgage" component={SCREENS.CalculateMortgage} />
      </Stack.Group>
      <Stack.Screen name="welcome" component={SCREENS.welcome} />
      <Stack.Screen name="error-screen" component={SCREENS['error-screen']} />
      <Stack.Screen
        name="no-internet"
        component={SCREENS['no-internet']}
        // Only trying again leads out.
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name="address" component={SCREENS.address} />
      <Stack.Screen name="sold-address" component={SCREENS['sold-address']} />
      <Stack.Screen name="PresentationOnMarketAddress" component={SCREENS.PresentationOnMarketAddress} />
      <Stack.Screen name="PresentationSoldAddress" component={SCREENS.PresentationSoldAddress} />
      <Stack.Screen name="PresentationPreviewAddress" component={SCREENS.PresentationPreviewAddress} />
      <Stack.Screen name="PresentationRentalAddress" component={SCREENS.PresentationRentalAddress} />
      <Stack.Screen name="presentation-map" component={SCREENS['presentation-map']} />
      <Stack.Screen name="PresentationPreviewMap" component={SCREENS.PresentationPreviewMap} />
      <Stack.Screen name="presentation-gallery" component={SCREENS['presentation-gallery']} />
      <Stack.Screen name="presentation-sold-gallery" component={SCREENS['presentation-sold-gallery']} />
      <Stack.Screen name="OnboardingIntro" component={SCREENS.OnboardingIntro} />
      <Stack.Screen name="OnboardingFlow" component={SCREENS.OnboardingFlow} />
      <Stack.Screen name="OnboardingSaveSearch" component={SCREENS.OnboardingSaveSearch} />
    </Stack.Navigator>
  );
}
