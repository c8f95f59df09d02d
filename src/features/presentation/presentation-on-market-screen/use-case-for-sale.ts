import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { casesQuery } from '@/data-access/cases/cases-query';
import { casesService } from '@/data-access/cases/cases-service';
import { useObservable } from '@/state/use-observable';
import { findListedCase } from './find-listed-case';

/** The home of the page, and until its own record is there, what a list has told of it. */
export function useCaseForSale(caseID: string) {
  const [isLoading] = useObservable(casesQuery.isLoading$, true);
  const [loaded] = useObservable(casesQuery.selectByCaseID(caseID));
  const listed = useMemo(() => findListedCase(caseID), [caseID]);

  // Also on coming back: a page that lay on top has made its own home the active one.
  useFocusEffect(useCallback(() => casesService.load(caseID), [caseID]));

  return { isLoading, loadedCase: loaded, shownCase: loaded ?? (isLoading ? listed : undefined) };
}
