import { useCallback, useMemo } from 'react';
import { casesQuery } from '@/data-access/cases/cases-query';
import { casesService } from '@/data-access/cases/cases-service';
import { isGone } from '@/data-access/utils/is-gone';
import { useObservable } from '@/state/use-observable';
import { useStored } from '@/state/use-stored';
import { findListedCase } from './find-listed-case';
import { useWhenSeen } from './use-when-seen';

/** The home of the page, and until its own record is there, what a list has told of it. */
export function useShownCase(caseID: string) {
  // The page asks for it once it stands, and must not say before that there is none.
  const [isLoading] = useObservable(casesQuery.isLoading$, true);
  const loaded = useStored(casesQuery.selectByCaseID(caseID));
  const error = useStored(casesQuery.error$);
  const listed = useMemo(() => findListedCase(caseID), [caseID]);

  const load = useCallback(() => casesService.load(caseID), [caseID]);
  useWhenSeen(load);

  return {
    isLoading,
    loadedCase: loaded,
    shownCase: loaded ?? (isLoading ? listed : undefined),
    /** Loads a home whose record did not come; absent where the backend says that there is none. */
    tryAgain: isGone(error?.text) ? undefined : load,
  };
}
