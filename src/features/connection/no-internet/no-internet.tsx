import { useEffect } from 'react';
import { useMobileNetInfo } from '@/foundation/mobile-hooks/boot/use-mobile-net-info';
import type { ScreenProps } from '@/foundation/routes';
import { backButton } from '@/platform/back-button/back-button';
import { links } from '@/platform/links/links';
import { TextLink } from '@/ui/ui-atoms/text-link/text-link';
import { PlainPage } from '../plain-page';

/** Opens when a request finds no way out. If there still is none, the next request opens it again. */
export function NoInternet({ navigation }: ScreenProps<'no-internet'>) {
  const { tryInternet } = useMobileNetInfo();

  // Only trying again leads out.
  useEffect(() => backButton.onPress(() => true), []);

  return (
    <PlainPage
      icon="no_connection"
      title="Vi mistede forbindelsen"
      text="Ser desværre ud til, at der ikke er forbindelse til kalvora. Prøv igen eller tjek din internetforbindelse."
      onTryAgain={() => tryInternet(navigation.goBack)}
    >
      <TextLink onPress={openWifiSettings}>Slå wifi eller mobildata til</TextLink>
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
