import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { links } from '@/platform/links/links';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { authService } from '@/services/mobile-auth/auth-service';
import { useStored } from '@/state/use-stored';
import { ExternalLinkModal } from '@/ui/ui-organisms/external-link-modal/external-link-modal';

/** Asks before the app is left for a web page. */
export function MoreModals() {
  const url = useStored(authQuery.showExternalLinkModal$);
  const close = () => authService.setShowExternalLinkModal(null);
  const leave = () => {
    if (url) open(url);
    close();
  };
  return <ExternalLinkModal isVisible={url !== null} onOK={leave} onCancel={close} />;
}

const NOT_OPENED = { title: 'Siden kunne ikke åbnes', message: 'Prøv igen senere', isImpersonal: true };

async function open(url: string) {
  toastsService.takeBackError(NOT_OPENED);
  try {
    await links.openURL(url);
  } catch (error) {
    console.warn('Failed to open a page of the web site due to:', error);
    toastsService.showError(NOT_OPENED);
  }
}
