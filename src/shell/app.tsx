import { NavigationContainer } from '@react-navigation/native';
import { useFonts } from 'expo-font';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Favorites } from '../features/saved/mobile-favorites/favorites';
import { AppUpdateContextProvider } from '../foundation/app-update-context';
import { navigationRef } from '../foundation/mobile-app-state/navigation-ref';
import { SheetHost } from '../ui/hosts/sheet-host/sheet-host';
import { Toasts } from '../ui/hosts/toast-host/toasts';
import { FONTS } from '../ui-assets/fonts';
import { RootNavigator } from './root-navigator';

export function App() {
  const [areFontsLoaded, fontError] = useFonts(FONTS);
  // Text that changes its typeface under the reader's eyes jumps.
  if (!areFontsLoaded && !fontError) return null;
  return (
    <GestureHandlerRootView>
      <AppUpdateContextProvider>
        {/* Screens inside other navigators are opened by their own name: navigate('SearchResults'). */}
        <NavigationContainer ref={navigationRef} navigationInChildEnabled documentTitle={{ enabled: false }}>
          <SheetHost>
            <RootNavigator />
          </SheetHost>
          <Favorites />
          <Toasts />
        </NavigationContainer>
      </AppUpdateContextProvider>
    </GestureHandlerRootView>
  );
}
