import { use, useEffect, useState } from 'react';
import { caseImagePlaceholder } from '@/domain/shared-constants/image-sizes';
import { absoluteUrl } from '@/foundation/mobile-utils/absolute-url';
import { reachability } from '@/platform/reachability/reachability';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';

const NONE: readonly string[] = [];

/**
 * Puts a placeholder in the place of each picture that is reported to have failed. All are tried again once there is a
 * connection again, and when people come back to the page.
 */
export function usePlaceholders(urls: readonly string[]) {
  const [failedUrls, setFailedUrls] = useState(NONE);
  const isOnScreen = use(IsOnScreen);
  useEffect(() => {
    if (!isOnScreen) return;
    const tryAgain = () => setFailedUrls(NONE);
    tryAgain();
    return reachability.onReturn(tryAgain);
  }, [isOnScreen]);
  return {
    hasFailed: failedUrls.length > 0,
    shownUrls: urls.map((url) => (failedUrls.includes(url) ? absoluteUrl(caseImagePlaceholder) : url)),
    reportFailure: (url: string) => setFailedUrls((others) => [...others, url]),
  };
}
