import { use, useEffect, useState } from 'react';
import { caseImagePlaceholder } from '@/domain/shared-constants/image-sizes';
import { absoluteUrl } from '@/foundation/mobile-utils/absolute-url';
import { reachability } from '@/platform/reachability/reachability';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { usePictureTries } from '@/ui/ui-atoms/lasting-picture/use-picture-tries';

const NONE: readonly string[] = [];
const placeholder = absoluteUrl(caseImagePlaceholder);

/**
 * Puts a placeholder in the place of each picture that is reported to have failed. All are tried again once there is a
 * connection again, and when people come back to the page. The device may not have noticed that there was none, but then the
 * placeholder has failed too.
 */
export function usePlaceholders(urls: readonly string[]) {
  const [failedUrls, setFailedUrls] = useState(NONE);
  const { tries, reportFailure: reportLostConnection } = usePictureTries(placeholder);
  const isOnScreen = use(IsOnScreen);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try is one for all of them
  useEffect(() => {
    if (!isOnScreen) return;
    const tryAgain = () => setFailedUrls(NONE);
    tryAgain();
    return reachability.onReturn(tryAgain);
  }, [isOnScreen, tries]);
  return {
    hasFailed: failedUrls.length > 0,
    shownUrls: urls.map((url) => (failedUrls.includes(url) ? placeholder : url)),
    reportFailure: (url: string) => {
      if (url === placeholder) reportLostConnection();
      else setFailedUrls((others) => [...others, url]);
    },
  };
}
