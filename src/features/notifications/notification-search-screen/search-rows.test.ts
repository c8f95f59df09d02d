import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import { toSearchRows } from './search-rows';

it('names each section with its number of homes, and tells a home apart that is in two of them', () => {
  const home = { caseID: 'a' } as Case;
  const rows = toSearchRows({ isNew: [home, { caseID: 'b' } as Case], priceChanges: [home], previews: [] });
  expect(rows.map((row) => (row.kind === 'title' ? row.title : row.kind))).toEqual([
    'Nye boliger (2)',
    'case',
    'case',
    'Prisændringer (1)',
    'case',
  ]);
  expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length);

  const previews = [{ previewID: 'p' } as CasePreview];
  expect(toSearchRows({ isNew: [], priceChanges: [], previews })).toMatchObject([
    { title: 'Kommer snart (1)' },
    { kind: 'preview' },
  ]);
});
