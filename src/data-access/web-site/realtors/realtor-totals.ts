import type { RealtorStatistic } from '@/api-client/records/realtor';
import type { RealtorModel } from '@/domain/domain-realtors/create-realtor';

/** The figures over all kinds of property. */
export function getTotalStatItem(realtor: RealtorModel, kind: 'sold' | 'open'): RealtorStatistic | undefined {
  return [...(realtor.stats?.[kind]?.all ?? [])].find(({ addressType }) => !addressType);
}

export function calcTotalSoldCount(realtor: RealtorModel): number {
  return getTotalStatItem(realtor, 'sold')?.amount ?? 0;
}

export function calcTotalPresaleAmount(realtor: RealtorModel): number {
  return getTotalStatItem(realtor, 'sold')?.presaleAmount ?? 0;
}

export function calcTotalOpenCount(realtor: RealtorModel): number {
  return getTotalStatItem(realtor, 'open')?.amount ?? 0;
}

export function calcTotalTimeOnMarket(realtor: RealtorModel): number {
  return getTotalStatItem(realtor, 'sold')?.timeOnMarket ?? 0;
}

export function calcTotalPriceChangePercentage(realtor: RealtorModel): number {
  return getTotalStatItem(realtor, 'sold')?.priceChangePercentage ?? 0;
}

export function calcTotalPerAreaPrice(realtor: RealtorModel): number {
  return getTotalStatItem(realtor, 'sold')?.perAreaPrice ?? 0;
}
