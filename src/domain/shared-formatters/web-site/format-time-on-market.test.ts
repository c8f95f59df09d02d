/*
 * Checks the singular and plural of days, and the line that sets the current realtor beside the
 * total.
 */
import { formatCaseTimeOnMarket, formatTimeOnMarket } from './format-time-on-market';

it('counts the days on the market, with this realtor and in all', () => {
  expect([0, 1, 1200].map(formatTimeOnMarket)).toEqual(['0 dage', '1 dag', '1.200 dage']);

  // The entry's name "Nord" must win over the realtor's own "Nord Bolig".
  const total = { days: 40, realtors: [{ days: 1, realtorId: 'r1', realtorName: 'Nord' }] };
  expect(
    formatCaseTimeOnMarket({ current: { days: 1 }, total }, { realtorID: 'r1', name: 'Nord Bolig' }),
  ).toBe('Nord: 1 dag | 40 dage i alt');
  expect(formatCaseTimeOnMarket({ total }, { realtorID: 'r1' })).toBe('');
});
