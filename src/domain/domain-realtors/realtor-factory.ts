/*
 * Builds realtor models from the one sample realtor; the sample has no statistics, so stats stays
 * undefined unless the transient withStats asks for them.
 */
import { Factory } from 'fishery';
import type { RealtorLocationStatistics } from '@/api-client/records/realtor';
import { realtorStatistics } from '@/domain/samples/realtor-statistics';
import { sampleRealtor } from '@/domain/samples/sample-realtor';
import { createRealtor, type RealtorModel } from './create-realtor';

export const RealtorFactory = Factory.define<RealtorModel, { withStats?: boolean }>(({ transientParams }) => {
  if (!transientParams.withStats) return createRealtor(sampleRealtor);
  const stats = { open: toSets(realtorStatistics.open), sold: toSets(realtorStatistics.sold) };
  return createRealtor({ ...sampleRealtor, stats });
});

/**
 * Makes new Sets on each call, so adding to one leaves the sample arrays alone; the entries inside
 * are still shared.
 */
function toSets(statistics: RealtorLocationStatistics): RealtorLocationStatistics {
  return Object.fromEntries(
    Object.entries(statistics).map(([location, entries]) => [location, new Set(entries)]),
  );
}
