import type { CasePreview } from '@/api-client/records/case-preview';
import type { SavedAddress } from '@/data-access/user/favorite';
import type { SavedCase } from '@/data-access/user/saved-home-lists';
import { isForRent } from '@/domain/domain-cases/is-for-rent';
import type { TitledHomesRow } from '@/ui/connected/titled-homes/titled-homes';

export type SavedHomes = {
  onMarket: readonly SavedCase[];
  offMarket: readonly SavedAddress[];
  previews: readonly CasePreview[];
};

/** The saved homes by what became of them, each kind below its title. */
export function toSavedRows({ onMarket, offMarket, previews }: SavedHomes): TitledHomesRow[] {
  const { forSale, forRent } = splitCases(onMarket);
  return [
    ...section(
      'Til salg',
      forSale.map((home) => ({ kind: 'case', id: home.caseID, home })),
    ),
    ...section(
      'Til leje',
      forRent.map((home) => ({ kind: 'case', id: home.caseID, home })),
    ),
    ...section(
      'Solgte boliger',
      offMarket.map((home) => ({ kind: 'address', id: home.addressID, home })),
    ),
    ...section(
      'Kommer snart',
      previews.map((home) => ({ kind: 'preview', id: home.previewID, home })),
    ),
  ];
}

export function splitCases(cases: readonly SavedCase[]) {
  return { forSale: cases.filter((home) => !isForRent(home)), forRent: cases.filter(isForRent) };
}

function section(title: string, rows: TitledHomesRow[]): TitledHomesRow[] {
  return rows.length > 0 ? [{ kind: 'title', id: title, title }, ...rows] : [];
}
