import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { userConfigQuery } from '@/foundation/mobile-user-config/user-config-query';
import { userConfigService } from '@/foundation/mobile-user-config/user-config-service';
import { links } from '@/platform/links/links';
import { settings } from '@/settings';
import { useStored } from '@/state/use-stored';
import { CookieInformationModal } from '@/ui/ui-organisms/cookie-information-modal/cookie-information-modal';
import { ForceUpdate } from './force-update';

/** The question about cookies; an update that is due waits for its answer. */
export function StartDialog({ isLoading }: { isLoading: boolean }) {
  const asksForConsent = useStored(userConfigQuery.modals.cookiesConsent$);
  if (isLoading || !asksForConsent) return <ForceUpdate navigation={navigationRef} />;
  return (
    <CookieInformationModal
      isVisible
      onAccept={() => userConfigService.processCookiesConsent()}
      onOpenCookieConsent={openPrivacyPolicy}
    />
  );
}

async function openPrivacyPolicy() {
  try {
    await links.openURL(`${settings.webOrigin}/information/privatlivspolitik/`);
  } catch (error) {
    console.warn('Failed to open the privacy policy due to:', error);
  }
}
