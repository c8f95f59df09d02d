import {
  BottomTabBar,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { notificationsQuery } from '@/features/notifications/mobile-notifications/notifications-query';
import { FavoritesScreen } from '@/features/saved/favorites-screen/favorites-screen';
import { isAndroid, isTablet } from '@/foundation/mobile-utils/platform-flags';
import type { TabRoutes as Routes } from '@/foundation/routes';
import { useDimensions } from '@/platform/device/use-dimensions';
import { useStored } from '@/state/use-stored';
import { TabBarButton } from '@/ui/ui-molecules/tab-bar-button/tab-bar-button';
import { COLORS } from '@/ui-assets/colors';
import type { IconName } from '@/ui-assets/icon/icon';
import { useMakesWayForKeyboard } from './makes-way-for-keyboard';
import { MoreRoutes } from './more-routes';
import { keepFirstScreenOfTab } from './navigation-rules';
import { NotificationsRoutes } from './notifications-routes';
import { screenLayout } from './screen-layout';
import { namesOf, type ScreensOf } from './screen-stack';
import { SearchRoutes } from './search-routes';
import { useLeadToNews } from './use-lead-to-news';

const Tabs = createBottomTabNavigator<Routes>();

const SCREENS: ScreensOf<keyof Routes> = {
  search: SearchRoutes,
  Notifications: NotificationsRoutes,
  favorites: FavoritesScreen,
  More: MoreRoutes,
};

const ROOMY_FROM_WIDTH = 350;

export function TabRoutes() {
  const unreadCount = useStored(notificationsQuery.totalNotificationsCount$);
  const leadToNews = useLeadToNews(unreadCount);
  const isRoomy = useDimensions('window').width >= ROOMY_FROM_WIDTH;
  const size = isRoomy ? styles.roomy : styles.tight;
  // Android draws its own buttons over the app's lower edge. On an iPhone the bar has room for the thin line there.
  const systemBar = useSafeAreaInsets().bottom * (isAndroid ? 1 : 0);
  const makesWay = useMakesWayForKeyboard();
  const options: { [Name in keyof Routes]: BottomTabNavigationOptions } = {
    // Its screens are opened from everywhere by their names, which find only what is there. After a sign-in with another
    // provider, the app begins on the tab that people had left.
    search: { ...tab('Søg', 'Search'), lazy: false },
    Notifications: tab(isRoomy ? 'Notifikationer' : 'Nyt', 'Notifications', unreadCount),
    favorites: tab('Gemt', 'Heart'),
    More: tab('Mere', 'More'),
  };
  return (
    <Tabs.Navigator
      screenLayout={screenLayout}
      UNSTABLE_router={keepFirstScreenOfTab}
      tabBar={drawBar}
      screenOptions={{
        headerShown: false,
        tabBarHideOnKeyboard: true,
        tabBarStyle: [
          styles.bar,
          size,
          { height: size.height + systemBar, paddingBottom: size.paddingBottom + systemBar },
          makesWay && styles.gone,
        ],
      }}
    >
      {namesOf(SCREENS).map((name) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={SCREENS[name] as ComponentType}
          options={options[name]}
          listeners={name === 'Notifications' ? leadToNews : undefined}
        />
      ))}
    </Tabs.Navigator>
  );
}

/** Screen readers can jump to it. */
function drawBar(props: BottomTabBarProps) {
  return (
    <View role="navigation">
      <BottomTabBar {...props} />
    </View>
  );
}

function tab(title: string, icon: IconName, badgeCount?: number): BottomTabNavigationOptions {
  return {
    title,
    tabBarButton: ({ onPress, 'aria-selected': isSelected }) => (
      <TabBarButton
        title={title}
        icon={icon}
        badgeCount={badgeCount}
        focused={isSelected}
        layout={isTablet ? 'horizontal' : 'vertical'}
        // The bar's own handler, which looks at no event.
        onPress={onPress as () => void}
      />
    ),
  };
}

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.white, borderTopWidth: 1 },
  roomy: { height: 82, paddingTop: 8, paddingBottom: 16, paddingHorizontal: 24 },
  gone: { display: 'none' },
  tight: { height: 64, paddingTop: 4, paddingBottom: 4, paddingHorizontal: 16 },
});
