import { useCallback } from 'react';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { useViewDetailAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-view-detail-analytics';
import { mobileBuildCaseRedirectUrl } from '@/foundation/mobile-utils/redirect-links';
import { presentationQuery } from '@/foundation/presentation-variant';
import { links } from '@/platform/links/links';
import { useStored } from '@/state/use-stored';

/** Leads from a home in the app to its page at the realtor, as soon as the home is known. */
export function useSeeAtRealtor({ caseInstance }: { caseInstance?: CaseModel }) {
  const caseID = caseInstance?.caseID;
  const { trackSiteExit } = useViewDetailAnalytics();
  const variant = useStored(presentationQuery.caseVariant$);

  const handleSeeAtRealtor = useCallback(() => {
    if (!caseID) return;
    trackSiteExit('se hos mægler');
    links
      .openURL(mobileBuildCaseRedirectUrl(caseID, false, variant === 'highlighted'))
      .catch((error) => console.error('Failed to open the page of the realtor due to:', error));
  }, [trackSiteExit, caseID, variant]);

  return { handleSeeAtRealtor };
}
