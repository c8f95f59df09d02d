import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import type { SearchRoutes as Routes } from '../foundation/routes';
import { returnToOpenScreen, STACK_SCREENS } from './navigation-rules';
import { screenLayout } from './screen-layout';
import { SCREENS } from './screens';

const Stack = createStackNavigator<Routes>();

export function SearchRoutes() {
  return (
    <Stack.Navigator
      screenOptions={STACK_SCREENS}
      screenLayout={screenLayout}
      UNSTABLE_router={returnToOpenScreen}
    >
      <Stack.Screen name="SearchIndex" component={SCREENS.SearchIndex} />
      <Stack.Screen
        name="SearchResults"
        component={SCREENS.SearchResults}
        options={TransitionPresets.SlideFromRightIOS}
      />
      <Stack.Screen name="Search" component={SCREENS.Search} />
    </Stack.Navigator>
  );
}
