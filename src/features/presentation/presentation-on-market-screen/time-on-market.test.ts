import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { timeOnMarketByRealtor, timeOnMarketSummary } from './time-on-market';

it('names each realtor that has had the home', () => {
  const home = CaseFactory.build({
    timeOnMarket: {
      current: { days: 5 },
      total: { days: 45, realtors: [{ days: 5, realtorName: 'Hus & Have' }, { days: 40 }] },
    },
  });
  expect(timeOnMarketSummary(home)).toMatchObject({ total: 45, atRealtor: { daysOnMarket: 5 } });
  expect(timeOnMarketByRealtor(home)).toEqual([
    { realtorName: 'Hus & Have', daysOnMarket: 5 },
    { realtorName: '', daysOnMarket: 40 },
  ]);
});

it('counts no days for a home of which nothing is known', () => {
  const nothing = { realtorName: '', daysOnMarket: 0 };
  expect(timeOnMarketSummary({})).toEqual({ total: 0, atRealtor: nothing });
  expect(timeOnMarketByRealtor({})).toEqual([nothing]);
});
