import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useWindowDimensions } from 'react-native';
import type { TabRoutes as Routes } from '../foundation/routes';
import { COLORS } from '../ui-assets/colors';
import { Icon, type IconName } from '../ui-assets/icon/icon';
import { MoreRoutes } from './more-routes';
import { keepFirstScreenOfTab } from './navigation-rules';
import { NotificationsRoutes } from './notifications-routes';
import { SCREENS } from './screens';
import { SearchRoutes } from './search-routes';

const Tabs = createBottomTabNavigator<Routes>();

const ROOMY_FROM_WIDTH = 350;
const ROOMY_BAR = { height: 82, paddingTop: 8, paddingBottom: 16, paddingHorizontal: 24 };
const TIGHT_BAR = { height: 64, paddingTop: 4, paddingBottom: 4, paddingHorizontal: 16 };

export function TabRoutes() {
  const isRoomy = useWindowDimensions().width >= ROOMY_FROM_WIDTH;
  return (
    <Tabs.Navigator
      UNSTABLE_router={keepFirstScreenOfTab}
      screenOptions={{
        headerShown: false,
        tabBarHideOnKeyboard: true,
        tabBarActiveTintColor: COLORS.red.primary,
        tabBarInactiveTintColor: COLORS.content.tertiary,
        tabBarStyle: [isRoomy ? ROOMY_BAR : TIGHT_BAR, { backgroundColor: COLORS.white, borderTopWidth: 1 }],
      }}
    >
      <Tabs.Screen name="search" component={SearchRoutes} options={tab('Søg', 'Search')} />
      <Tabs.Screen
        name="Notifications"
        component={NotificationsRoutes}
        options={tab(isRoomy ? 'Notifikationer' : 'Nyt', 'Notifications')}
      />
      <Tabs.Screen name="favorites" component={SCREENS.favorites} options={tab('Gemt', 'Heart')} />
      <Tabs.Screen name="More" component={MoreRoutes} options={tab('Mere', 'More')} />
    </Tabs.Navigator>
  );
}

function tab(title: string, icon: IconName): BottomTabNavigationOptions {
  return { title, tabBarIcon: ({ color }) => <Icon name={icon} style={{ color }} /> };
}
