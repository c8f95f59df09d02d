import { useEffect, useEffectEvent } from 'react';
import { useMobileNetInfo } from '@/foundation/mobile-hooks/boot/use-mobile-net-info';
import type { ScreenProps } from '@/foundation/routes';
import { backButton } from '@/platform/back-button/back-button';
import { httpClient } from '@/platform/http/http-client';
import { HttpError } from '@/platform/http/http-error';
import { links } from '@/platform/links/links';
import { reachability } from '@/platform/reachability/reachability';
import { settings } from '@/settings';
import { TextLink } from '@/ui/ui-atoms/text-link/text-link';
import { PlainPage } from '../plain-page';

const LOOK_EVERY_MS = 5000;

/**
 * Opens when a request finds no way out, and closes once the device is connected again, or the portal within reach. If there
 * still is no way, the next request opens it again.
 */
export function NoInternet({ navigation }: ScreenProps<'no-internet'>) {
  const { tryInternet } = useMobileNetInfo();

  const tryAgain = () =>
    tryInternet(() => {
      // The connection may come back just after somebody has tried, and a second step back would close the page below.
      if (navigation.isFocused()) navigation.goBack();
    });
  const onReturn = useEffectEvent(tryAgain);

  // Only trying again leads out.
  useEffect(() => backButton.onPress(() => true), []);
  useEffect(() => reachability.onReturn(() => onReturn()), []);
  // On a bus, requests get lost while the device has been connected all the time.
  useEffect(() => {
    const looking = setInterval(async () => {
      if (await isPortalInReach()) onReturn();
    }, LOOK_EVERY_MS);
    return () => clearInterval(looking);
  }, []);

  return (
    <PlainPage
      icon="no_connection"
      title="Vi mistede forbindelsen"
      text="Ser desværre ud til, at der ikke er forbindelse til kalvora. Prøv igen eller tjek din internetforbindelse."
      onTryAgain={tryAgain}
    >
      <TextLink onPress={openWifiSettings}>Slå wifi eller mobildata til</TextLink>
    </PlainPage>
  );
}

async function isPortalInReach() {
  try {
    // Android keeps all others waiting behind a few requests that never end.
    await httpClient.request({ method: 'HEAD', url: settings.apiBasePath, timeout: LOOK_EVERY_MS });
    return true;
  } catch (error) {
    // Whatever it answers, it does.
    return error instanceof HttpError && error.response !== undefined;
  }
}

async function openWifiSettings() {
  try {
    await links.openWifiSettings();
  } catch (error) {
    console.warn('Internet Err, ', error);
  }
}
