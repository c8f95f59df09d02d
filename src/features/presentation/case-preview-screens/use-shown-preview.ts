import { useCallback } from 'react';
import { isGone } from '@/data-access/utils/is-gone';
import { mobileCasePreviewQuery } from '@/services/case-preview/mobile-case-preview-query';
import { mobileCasePreviewService } from '@/services/case-preview/mobile-case-preview-service';
import { useObservable } from '@/state/use-observable';
import { useStored } from '@/state/use-stored';
import { useWhenSeen } from '../home-page/use-when-seen';

/** The home of the page that comes soon. The store may still hold another one. */
export function useShownPreview(previewID: string) {
  const held = useStored(mobileCasePreviewQuery.casePreview$);
  // The page asks for it once it stands, and must not say before that there is none.
  const [isLoading] = useObservable(mobileCasePreviewQuery.isLoading$, true);
  const error = useStored(mobileCasePreviewQuery.error$);

  const load = useCallback(() => mobileCasePreviewService.fetchCasePreview(previewID), [previewID]);
  useWhenSeen(load);

  return {
    casePreview: held?.previewID === previewID ? held : undefined,
    isLoading,
    /** Loads a home whose record did not come; absent where the backend says that there is none. */
    tryAgain: isGone(error) ? undefined : load,
  };
}
