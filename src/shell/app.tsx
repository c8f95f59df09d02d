import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { promotionsService } from '@/data-access/promotions/promotions-service';
import { promotionsSessionService } from '@/data-access/promotions/promotions-session-service';
import { Favorites } from '@/features/saved/dialogs/favorites';
import { SaveSearch } from '@/features/saved/dialogs/save-search';
import { AppUpdateContextProvider } from '@/foundation/app-update-context';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { useMobileAppBoot } from '@/foundation/mobile-hooks/boot/use-mobile-app-boot';
import { userConfigService } from '@/foundation/mobile-user-config/user-config-service';
import { UserConfig } from '@/foundation/mobile-user-config/user-config-store';
import { orientation } from '@/platform/orientation/orientation';
import { startedAt } from '@/platform/started-at';
import { statusBar } from '@/platform/status-bar/status-bar';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { Toasts } from '@/ui/hosts/toast-host/toasts';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { FlipView } from '@/ui/ui-organisms/flip-view/flip-view';
import { COLORS } from '@/ui-assets/colors';
import { TEXTS_FOLLOW_TYPEFACE } from '@/ui-assets/fonts';
import { BootAnimation } from '@/ui-assets/loading/boot-animation';
import { APP_BOOT_ANIMATION_DURATION } from '@/ui-assets/motion';
import { useTypeface } from '@/ui-assets/use-typeface';
import { returnToPlace } from './place-during-login';
import { RootNavigator } from './root-navigator';
import { StartDialog } from './start-dialog';
import { takeOverOldStore } from './take-over-old-store';
import { useScreenReports } from './use-screen-reports';

/** The whole app: its splash, and behind that the screens, which get ready meanwhile. */
export function App() {
  const [splashMs] = useState(restOfSplash);
  const { isLoading: isBooting } = useMobileAppBoot(navigationRef, splashMs);
  const hasTypeface = useTypeface();
  const isLoading = isBooting || !hasTypeface;
  // The splash is to be seen before the screens get ready behind it.
  const [isSplashThere, setIsSplashThere] = useState(false);
  const areScreensThere = hasTypeface || (TEXTS_FOLLOW_TYPEFACE && isSplashThere);
  const screenReports = useScreenReports();

  useEffect(start, []);
  useEffect(() => setIsSplashThere(true), []);
  useEffect(() => appService.setLoading(isLoading), [isLoading]);

  return (
    <GestureHandlerRootView>
      <AppUpdateContextProvider>
        <FlipView.Container visible={isLoading ? 'front' : 'back'}>
          <FlipView.Front style={styles.splash}>
            <BootAnimation />
          </FlipView.Front>
          <FlipView.Back>
            {areScreensThere && (
              // Screens inside other navigators are opened by their own name: navigate('SearchResults').
              <NavigationContainer
                ref={navigationRef}
                navigationInChildEnabled
                documentTitle={{ enabled: false }}
                {...screenReports}
              >
                <Toasts>
                  <SheetHost>
                    <RootNavigator />
                  </SheetHost>
                  <FailAlone>
                    <SaveSearch />
                    <Favorites />
                  </FailAlone>
                  <FailAlone>
                    <StartDialog isLoading={isLoading} />
                  </FailAlone>
                </Toasts>
              </NavigationContainer>
            )}
          </FlipView.Back>
        </FlipView.Container>
      </AppUpdateContextProvider>
    </GestureHandlerRootView>
  );
}

/** A slow device has shown its splash for long enough by the time that it can draw. */
function restOfSplash() {
  return Math.max(0, startedAt + APP_BOOT_ANIMATION_DURATION - performance.now());
}

function start() {
  statusBar.showOverApp();
  orientation.keepPhonesUpright();
  promotionsSessionService.start();
  promotionsService.connect();
  userConfigService.enqueue(UserConfig.CookiesConsentModal);
  userConfigService.enqueue(UserConfig.NewsTabTooltip);
  takeOverOldStore({ userSearchesService, userConfigService });
  returnToPlace();
}

const styles = StyleSheet.create({
  splash: { backgroundColor: COLORS.red.primary },
});
