import { Activity, useEffect, useState } from 'react';
import type { Case } from '@/api-client/records/case';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { useStored } from '@/state/use-stored';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { ResultsList } from '../../results/results-list/results-list';
import { ResultsScreen } from '../../results/results-screen/results-screen';

/** Once people see the page, and nothing on it moves any more. */
const DRAWN_AFTER_MS = 500;
const REMOVED_AFTER_MS = 3000;
const ANY_HOME: Case = { caseID: '', addressType: 'villa' };

/**
 * What most people open next, drawn once where nobody sees it. That loads its code, which would otherwise keep the first
 * search waiting. React does it at leisure, lets every press go first, and runs no effects in there.
 */
export function UnseenResults() {
  const isAppLoading = useStored(appQuery.isLoading$);
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    if (isAppLoading) return;
    const timers = [
      setTimeout(() => setIsDrawn(true), DRAWN_AFTER_MS),
      setTimeout(() => setIsDrawn(false), REMOVED_AFTER_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [isAppLoading]);
  if (!isDrawn) return null;
  return (
    <Activity mode="hidden">
      <ResultsScreen />
      <ResultsList />
      <HomeCard home={ANY_HOME} />
    </Activity>
  );
}
