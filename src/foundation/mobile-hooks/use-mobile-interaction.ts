import { useEffect, useState } from 'react';
import { take } from 'rxjs';
import { InteractionType } from '@/api-client/enums';
import { interactionsService } from '@/data-access/interactions/interactions-service';
import type { User } from '@/data-access/user/user';
import { useStored } from '@/state/use-stored';
import { resolveInteractionSource } from '../mobile-utils/interaction-source';
import { mobileBuildCaseRedirectUrl } from '../mobile-utils/redirect-links';
import { type CaseVariant, presentationQuery } from '../presentation-variant';

type Visit = {
  caseID?: string;
  user?: User;
  fromPushNotification?: boolean;
  /** Another page has told of it. */
  isVisitCounted?: boolean;
};

/** Tells the portal that the page of a home was opened, and gives the link to the home at its realtor. */
export function useMobileInteraction(visit: Visit) {
  const { caseID, fromPushNotification } = visit;
  const variant = useStored(presentationQuery.caseVariant$);
  // One opened page is one visit, whatever the page learns later.
  const [firstVisit] = useState(visit);

  useEffect(() => {
    const reporting = presentationQuery.caseVariant$
      .pipe(take(1))
      .subscribe((firstVariant) => reportVisit(firstVisit, firstVariant));
    return () => reporting.unsubscribe();
  }, [firstVisit]);

  return {
    caseRedirectURL: caseID
      ? mobileBuildCaseRedirectUrl(caseID, fromPushNotification, variant === 'highlighted')
      : '',
  };
}

function reportVisit({ caseID, fromPushNotification = false, isVisitCounted }: Visit, variant?: CaseVariant) {
  if (!caseID || isVisitCounted) return;
  interactionsService.register({
    caseID,
    type:
      variant === 'highlighted'
        ? InteractionType.PresentationPageViewedHighlight
        : InteractionType.PresentationPageViewed,
    source: resolveInteractionSource(fromPushNotification),
  });
}
