import { CaseStatus } from '@/api-client/enums';
import type { Case } from '@/api-client/records/case';
import type { SavedAddress } from './favorite';

/** A case with the user's note on its home. */
export type SavedCase = Case & { note?: string };

/** The open cases of the saved homes. The chosen case of a home counts once, however often it is listed. */
export function toGroupedCases(addresses: readonly SavedAddress[]): { open: SavedCase[] } {
  const collected: SavedCase[] = [];
  const knownIDs = new Set<string>();
  const collect = (listing: Case, note?: string) => {
    collected.push({ ...listing, note });
    knownIDs.add(listing.caseID);
  };
  for (const { cases = [], case: chosen, note } of addresses) {
    for (const listing of cases) collect(listing, note);
    if (chosen && !knownIDs.has(chosen.caseID)) collect(chosen, note);
  }
  return { open: collected.filter(({ status }) => status === CaseStatus.Open) };
}

/** A home whose list of cases is there but empty has been on the market, so it is not among these. */
export function toOffMarketAddresses<Saved extends SavedAddress>(addresses: readonly Saved[]): Saved[] {
  return addresses.filter((address) => !address.cases && !address.case);
}
