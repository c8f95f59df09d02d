import { use, useEffect, useState } from 'react';
import { caseImagePlaceholder } from '@/domain/shared-constants/image-sizes';
import { absoluteUrl } from '@/foundation/mobile-utils/absolute-url';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';

const NONE: readonly string[] = [];

/** Puts a placeholder in the place of each picture that is reported to have failed, until people come back to the page. */
export function usePlaceholders(urls: readonly string[]) {
  const [failedUrls, setFailedUrls] = useState(NONE);
  const isOnScreen = use(IsOnScreen);
  useEffect(() => {
    // They may come from the page about a lost connection, which took the pictures along.
    if (isOnScreen) setFailedUrls(NONE);
  }, [isOnScreen]);
  return {
    hasFailed: failedUrls.length > 0,
    shownUrls: urls.map((url) => (failedUrls.includes(url) ? absoluteUrl(caseImagePlaceholder) : url)),
    reportFailure: (url: string) => setFailedUrls((others) => [...others, url]),
  };
}
