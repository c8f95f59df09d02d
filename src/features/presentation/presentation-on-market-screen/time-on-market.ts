import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { TimeOnMarketSummary } from '@/ui/ui-molecules/time-on-market-card/time-on-market-card';

type RealtorTimeOnMarket = { realtorName: string; daysOnMarket: number };

type OfferedHome = Pick<CaseModel, 'timeOnMarket' | 'realtor'>;

export function timeOnMarketSummary(home: OfferedHome): TimeOnMarketSummary {
  return { total: home.timeOnMarket?.total?.days ?? 0, atRealtor: timeAtPresentRealtor(home) };
}

/** One entry for each realtor that has had the home. */
export function timeOnMarketByRealtor(home: OfferedHome): RealtorTimeOnMarket[] {
  const realtors = home.timeOnMarket?.total?.realtors;
  if (!realtors) return [timeAtPresentRealtor(home)];
  return realtors.map(({ realtorName = '', days = 0 }) => ({ realtorName, daysOnMarket: days }));
}

function timeAtPresentRealtor({ timeOnMarket, realtor }: OfferedHome): RealtorTimeOnMarket {
  return {
    realtorName: realtor?.realtorBranch?.name ?? '',
    daysOnMarket: timeOnMarket?.current?.days ?? 0,
  };
}
