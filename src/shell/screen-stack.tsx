import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';
import type { RouteName, ScreenProps } from '@/foundation/routes';
import { returnToOpenScreen, STACK_SCREENS } from './navigation-rules';
import { screenLayout } from './screen-layout';

/** What each of these routes shows. One that is forgotten does not compile. */
export type ScreensOf<Name extends RouteName> = { readonly [name in Name]: ComponentType<ScreenProps<name>> };

export type OptionsOf<Name extends RouteName> = { readonly [name in Name]?: StackNavigationOptions };

type ScreenStackProps<Name extends RouteName> = {
  /** It opens with the first one. */
  screens: ScreensOf<Name>;
  options?: OptionsOf<Name>;
  listeners?: ComponentProps<typeof Stack.Navigator>['screenListeners'];
};

const Stack = createStackNavigator();

export function ScreenStack<Name extends RouteName>({ screens, options, listeners }: ScreenStackProps<Name>) {
  return (
    <Stack.Navigator
      screenOptions={STACK_SCREENS}
      screenListeners={listeners}
      screenLayout={screenLayout}
      UNSTABLE_router={returnToOpenScreen}
    >
      {namesOf(screens).map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          // The table has checked that it takes the parameters of its route.
          component={screens[name] as ComponentType}
          options={options?.[name]}
        />
      ))}
    </Stack.Navigator>
  );
}

export function namesOf<Name extends RouteName>(screens: ScreensOf<Name>) {
  return Object.keys(screens) as Name[];
}
