import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useMobileNetInfo } from '@/foundation/mobile-hooks/boot/use-mobile-net-info';
import type { ScreenProps } from '@/foundation/routes';
import { backButton } from '@/platform/back-button/back-button';
import { links } from '@/platform/links/links';
import { colors } from '@/ui/mobile-ui/colors';
import { locale } from '@/ui/mobile-ui/da';
import { MobileUiText } from '@/ui/mobile-ui/mobile-ui-text/mobile-ui-text';
import { Pressable } from '@/ui/mobile-ui/pressable/pressable';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { PlainPage } from '../plain-page';

/** Opens when a request finds no way out. If there still is none, the next request opens it again. */
export function NoInternet({ navigation }: ScreenProps<'no-internet'>) {
  const { tryInternet } = useMobileNetInfo();
  const { lostConnection, body, turnOnWifi } = locale.noInternet;

  // Only trying again leads out.
  useEffect(() => backButton.onPress(() => true), []);

  return (
    <PlainPage
      icon="no_connection"
      title={lostConnection}
      text={body}
      onTryAgain={() => tryInternet(navigation.goBack)}
    >
      <Pressable style={styles.link} onPress={openWifiSettings}>
        <MobileUiText color={colors.red}>{turnOnWifi}</MobileUiText>
      </Pressable>
    </PlainPage>
  );
}

async function openWifiSettings() {
  try {
    await links.openWifiSettings();
  } catch (error) {
    console.warn('Internet Err, ', error);
  }
}

const styles = StyleSheet.create({
  link: { justifyContent: 'center', minHeight: TOUCH_TARGET },
});
