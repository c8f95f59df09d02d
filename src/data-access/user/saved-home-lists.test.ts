import type { Case } from '@/api-client/records/case';
import type { SavedAddress } from './favorite';
import { toGroupedCases, toOffMarketAddresses } from './saved-home-lists';

const listing = (caseID: string, status = 'open') => ({ caseID, status, addressType: 'villa' }) as Case;
const home = (addressID: string, fields: Partial<SavedAddress>) => ({ addressID, ...fields }) as SavedAddress;

const homes = [
  home('both', { note: 'Stor have', cases: [listing('1'), listing('2', 'closed')], case: listing('1') }),
  home('chosen', { case: listing('3') }),
  home('repeated', { case: listing('3') }),
  home('closed', { cases: [] }),
  home('never', {}),
];

it('lists every open case once, with the note on its home', () => {
  const { open } = toGroupedCases(homes);
  expect(open.map(({ caseID, note }) => [caseID, note])).toEqual([
    ['1', 'Stor have'],
    ['3', undefined],
  ]);
});

it('counts a home without a list of cases as off the market', () => {
  expect(toOffMarketAddresses(homes).map(({ addressID }) => addressID)).toEqual(['never']);
});
