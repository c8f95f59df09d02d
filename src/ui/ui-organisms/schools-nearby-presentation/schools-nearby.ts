import type { Institution } from '@/api-client/records/institution';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { distanceBetween } from '@/domain/shared-utils/distance-between';

export type SchoolType = 'public' | 'private';
export type School = Institution & { /** In metres. */ distance?: number };

const KIND_CODE: Record<SchoolType, number> = { public: 1012, private: 1013 };
const MOST_SCHOOLS = 10;

/** The schools of one type that are closest to an address; those whose place is not known come last. */
export function schoolsNearby(
  institutions: readonly Institution[],
  address: Pick<AddressModel, 'coordinates' | 'cases'>,
  type: SchoolType,
): School[] {
  const origin = address.coordinates ?? address.cases?.[0]?.coordinates;
  return institutions
    .filter(({ type3 }) => type3 === KIND_CODE[type])
    .map((school) => ({
      ...school,
      distance: origin && school.location && distanceBetween(origin, school.location),
    }))
    .sort((one, other) => compareDistances(one.distance, other.distance))
    .slice(0, MOST_SCHOOLS);
}

function compareDistances(one = Number.MAX_VALUE, other = Number.MAX_VALUE) {
  return one - other;
}
