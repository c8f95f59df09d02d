import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactElement, Suspense, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedScreen } from '@/features/connection/error-screen/failed-screen';
import type { RouteName } from '@/foundation/routes';
import { IsLeaving } from '@/state/is-leaving';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { useDoubleTapGuard } from '@/ui/ui-atoms/press-area/double-tap-guard';
import { Page } from '@/ui/ui-organisms/page/page';
import { useCoveredLook } from './covered-screen';
import { useFocusReturn } from './use-focus-return';

/** These routes hold a navigator, not a screen. */
const NAVIGATORS = ['tabs', 'search', 'Notifications', 'More', 'Login'] satisfies RouteName[];

type LayoutProps = { route: { name: string }; children: ReactElement };

/** Stands around every screen, so that a new one has these manners without knowing of them. */
export function screenLayout({ route, children }: LayoutProps) {
  const isNavigator = NAVIGATORS.some((name) => name === route.name);
  // Around the landmark, so that a covered screen leaves none behind.
  return <Cover>{isNavigator ? children : <Screen>{children}</Screen>}</Cover>;
}

function Cover({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused();
  return (
    <View {...useDoubleTapGuard(isFocused)} style={[styles.screen, useCoveredLook()]}>
      <IsOnScreen value={isFocused}>
        <IsLeaving value={useIsLeaving()}>{children}</IsLeaving>
      </IsOnScreen>
    </View>
  );
}

function useIsLeaving() {
  const navigation = useNavigation();
  const isLeaving = useRef(false);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        isLeaving.current = true;
      }),
    [navigation],
  );
  return isLeaving;
}

/** A screen that can't be drawn leaves the tabs and the way back in place. */
function Screen({ children }: { children: ReactElement }) {
  return (
    <View ref={useFocusReturn()} role="main" tabIndex={-1} style={styles.screen}>
      <FailAlone instead={(tryAgain) => <FailedScreen onTryAgain={tryAgain} />}>
        <Suspense fallback={<Page.Container loading />}>{children}</Suspense>
      </FailAlone>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
