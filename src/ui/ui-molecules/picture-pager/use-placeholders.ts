import { useState } from 'react';
import { caseImagePlaceholder } from '@/domain/shared-constants/image-sizes';
import { absoluteUrl } from '@/foundation/mobile-utils/absolute-url';

/** Puts a placeholder in the place of each picture that is reported to have failed. */
export function usePlaceholders(urls: readonly string[]) {
  const [failedUrls, setFailedUrls] = useState<readonly string[]>([]);
  return {
    shownUrls: urls.map((url) => (failedUrls.includes(url) ? absoluteUrl(caseImagePlaceholder) : url)),
    reportFailure: (url: string) => setFailedUrls((others) => [...others, url]),
  };
}
