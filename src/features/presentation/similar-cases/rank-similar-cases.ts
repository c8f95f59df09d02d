import type { Case } from '@/api-client/records/case';
import { distanceBetween } from '@/domain/shared-utils/distance-between';

type RankedCase = Pick<
  Case,
  | 'caseID'
  | 'coordinates'
  | 'priceCash'
  | 'housingArea'
  | 'lotArea'
  | 'numberOfRooms'
  | 'yearBuilt'
  | 'timeOnMarket'
  | 'perAreaPrice'
  | 'monthlyExpense'
> & { address?: { addressID: string } };

/** The other homes, the one that is most like the given home first. */
export function rankSimilarCases<Candidate extends RankedCase>(
  cases: readonly Candidate[],
  home: RankedCase,
): Candidate[] {
  const candidates = cases.filter(
    ({ caseID, address }) =>
      caseID !== home.caseID && (!address || address.addressID !== home.address?.addressID),
  );
  const [ownFeatures = [], ...others] = scale(
    [home, ...candidates].map((candidate) => featuresOf(candidate, home)),
  );
  return candidates
    .map((candidate, index) => ({ candidate, distance: distance(ownFeatures, others[index] ?? []) }))
    .sort((one, other) => one.distance - other.distance)
    .map(({ candidate }) => candidate);
}

function featuresOf(candidate: RankedCase, home: RankedCase): number[] {
  const { coordinates, timeOnMarket } = candidate;
  return [
    candidate.priceCash,
    candidate.housingArea,
    candidate.lotArea,
    candidate.numberOfRooms,
    candidate.yearBuilt,
    timeOnMarket?.current?.days,
    candidate.perAreaPrice,
    candidate.monthlyExpense,
    coordinates && home.coordinates && distanceBetween(home.coordinates, coordinates),
  ].map((value) => value ?? 0);
}

/** Each feature from 0 to 1 over all homes, so that kroner don't outweigh rooms. */
function scale(homes: readonly number[][]): number[][] {
  const bounds = (homes[0] ?? []).map((_, feature) => {
    const values = homes.map((features) => features[feature] ?? 0);
    const lowest = Math.min(...values);
    return { lowest, span: Math.max(...values) - lowest };
  });
  return homes.map((features) =>
    bounds.map(({ lowest, span }, feature) => (span > 0 ? ((features[feature] ?? 0) - lowest) / span : 0)),
  );
}

function distance(one: readonly number[], other: readonly number[]) {
  return Math.hypot(...one.map((value, feature) => value - (other[feature] ?? 0)));
}
