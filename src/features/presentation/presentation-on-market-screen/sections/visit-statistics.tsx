import { useMemo } from 'react';
import { catchError, of } from 'rxjs';
import type { CaseTotals } from '@/api-client/records/case';
import { casesService } from '@/data-access/cases/cases-service';
import { useObservable } from '@/state/use-observable';
import { CaseTrafficStatisticSection } from '@/ui/ui-molecules/case-traffic-statistic-section/case-traffic-statistic-section';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { PageSection } from '../../home-page/page-section';
import type { SectionProps } from './section-props';

const UNKNOWN: CaseTotals = {};

/** How many people have gone on to the realtor of the home, and how many have saved it. */
export function VisitStatistics({ home: { caseID } }: SectionProps) {
  const totals$ = useMemo(
    () =>
      casesService.fetchCaseTotals(caseID).pipe(
        catchError((error) => {
          console.error(
            `[VisitStatistics] Failed to fetch case totals for caseID: ${caseID}, due to:`,
            error,
          );
          return of(UNKNOWN);
        }),
      ),
    [caseID],
  );
  const [totals] = useObservable(totals$);
  useKeepRoom(false, totals === UNKNOWN);
  return (
    <PageSection>
      <CaseTrafficStatisticSection
        loading={!totals}
        totalClickCount={totals?.totalClickCount}
        totalFavourites={totals?.totalFavourites}
      />
    </PageSection>
  );
}
