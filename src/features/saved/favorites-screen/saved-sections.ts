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

type HomeRow = Exclude<TitledHomesRow, { kind: 'title' }>;
export type SavedSection = { title: string; rows: readonly HomeRow[] };

/** The saved homes by what became of them. */
export function toSavedSections({ onMarket, offMarket, previews }: SavedHomes): SavedSection[] {
  const toRow = (home: SavedCase): HomeRow => ({ kind: 'case', id: home.caseID, home });
  return [
    { title: 'Til salg', rows: onMarket.filter((home) => !isForRent(home)).map(toRow) },
    { title: 'Til leje', rows: onMarket.filter(isForRent).map(toRow) },
    {
      title: 'Solgte boliger',
      rows: offMarket.map((home) => ({ kind: 'address', id: home.addressID, home })),
    },
    { title: 'Kommer snart', rows: previews.map((home) => ({ kind: 'preview', id: home.previewID, home })) },
  ];
}

/** One below the other, each kind below its title. */
export function toSavedRows(homes: SavedHomes): TitledHomesRow[] {
  return toSavedSections(homes).flatMap(({ title, rows }) =>
    rows.length > 0 ? [{ kind: 'title', id: title, title }, ...rows] : [],
  );
}
