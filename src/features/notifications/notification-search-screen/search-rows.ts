import type { Case } from '@/api-client/records/case';
import type { TitledHomesRow } from '@/ui/connected/titled-homes/titled-homes';
import type { NotificationsState } from '../mobile-notifications/notifications-store';

/** The homes by what is new about them, below a title each. */
export function toSearchRows({ isNew, priceChanges, previews }: NotificationsState['search']['cases']) {
  return [
    ...section('Nye boliger', isNew.map(toCaseRow)),
    ...section('Prisændringer', priceChanges.map(toCaseRow)),
    ...section(
      'Kommer snart',
      previews.map((home) => ({ kind: 'preview', id: home.previewID, home })),
    ),
  ];
}

function toCaseRow(home: Case): TitledHomesRow {
  return { kind: 'case', id: home.caseID, home };
}

function section(name: string, rows: TitledHomesRow[]): TitledHomesRow[] {
  if (rows.length === 0) return [];
  // A new home may have changed its price already, and then stands in two sections.
  const homes = rows.map((row) => ({ ...row, id: `${name} ${row.id}` }));
  return [{ kind: 'title', id: name, title: `${name} (${rows.length})` }, ...homes];
}
