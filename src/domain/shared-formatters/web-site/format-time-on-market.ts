/*
 * Writes how long a home has been for sale, as a plain count of days or as one line with the
 * current realtor's days and the total.
 */
import type { TimeOnMarket } from '@/api-client/records/case';
import type { Realtor } from '@/api-client/records/realtor';
import { formatNumber } from '../format-number';

export function formatTimeOnMarket(days: number): string {
  return days === 1 ? '1 dag' : `${formatNumber(days)} dage`;
}

/** "Mægler: 12 dage | 1.200 dage i alt" */
export function formatCaseTimeOnMarket(
  timeOnMarket: TimeOnMarket | null | undefined,
  realtor: Pick<Realtor, 'realtorID' | 'name'>,
): string {
  const { current, total } = timeOnMarket ?? {};
  // The line compares two counts, so with either one absent it is left out whole.
  if (!current || !total) return '';
  const entry = total.realtors?.find(({ realtorId }) => realtorId === realtor.realtorID);
  // An empty name in the entry also falls through to the realtor's own name.
  const name = entry?.realtorName || realtor.name || '';
  return `${name}: ${formatTimeOnMarket(current.days)} | ${formatTimeOnMarket(total.days)} i alt`;
}
