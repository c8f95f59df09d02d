import { useMemo } from 'react';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { useObservable } from '@/state/use-observable';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { MarketOverviewSection } from '@/ui/ui-organisms/market-overview-section/market-overview-section';
import { PageSection } from '../home-page/page-section';
import { marketAverages, NO_ANSWER, soldPerAreaPrices } from './market-statistics';
import { type StatisticsArea, statisticsArea } from './statistics-area';

/** Sets a home against others of its kind in its area. */
export function MarketOverview({ home }: { home: CaseModel }) {
  const area = statisticsArea(home);
  return area && <Comparison home={home} area={area} />;
}

function Comparison({ home, area }: { home: CaseModel; area: StatisticsArea }) {
  const { statisticsAddressType, locationType, locationName } = area;
  // The record of a home comes anew while its page stands. Only another area is worth another request.
  const { averages$, prices$ } = useMemo(() => {
    const asked = { statisticsAddressType, locationType, locationName };
    return { averages$: marketAverages(asked), prices$: soldPerAreaPrices(asked) };
  }, [statisticsAddressType, locationType, locationName]);
  const [averages] = useObservable(averages$);
  const [prices] = useObservable(prices$, NOT_YET);
  const isLoading = !averages || prices === NOT_YET;
  useKeepRoom(isLoading, !prices || averages === NO_ANSWER);

  // Without anything to compare with, only the heading would be left.
  if (isLoading || (!averages.avgSoldPrice && !prices)) return null;
  return (
    <PageSection>
      <MarketOverviewSection
        caseInstance={home}
        locationLabel={area.locationLabel}
        statisticsAddressType={statisticsAddressType}
        chartData={prices}
        {...averages}
      />
    </PageSection>
  );
}

const NOT_YET: [] = [];
