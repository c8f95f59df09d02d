import type { Realtor } from '@/api-client/records/realtor';

/** One office of a realtor chain as the stores and screens hold it. */
export type RealtorModel = Realtor & { openCasesCount: number };

export function createRealtor(realtor: Realtor, openCasesCount = 0): RealtorModel {
  return {
    ...realtor,
    // The backend numbers offices of one name; a "#" would end the web address too early.
    slug: (realtor.slug ?? '').replace(/#\d+/g, ''),
    openCasesCount,
  };
}
