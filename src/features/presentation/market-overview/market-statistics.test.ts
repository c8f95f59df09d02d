import { EMPTY, type Observable, of, throwError } from 'rxjs';
import type { CaseStatistic, CasesStatsRequestBodyItem } from '@/api-client/records/statistics';
import { casesService } from '@/data-access/cases/cases-service';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { marketAverages, soldPerAreaPrices } from './market-statistics';
import { statisticsArea } from './statistics-area';

const AREA = {
  statisticsAddressType: 'condo',
  locationType: 'zip_code',
  locationName: '8000',
} as const;
const TODAY = new Date(2026, 11, 17);

const point = (value: number, month = '01') =>
  ({ value, from: `2026-${month}-01`, to: `2026-${month}-28` }) as CaseStatistic;
const fetchStats = jest.spyOn(casesService, 'fetchStats').mockReturnValue(EMPTY);
const windows = () =>
  fetchStats.mock.calls.map(([[item]]: [readonly CasesStatsRequestBodyItem[]]) => [item?.from, item?.to]);
/** What a stream gives at once. */
function read<Value>(stream$: Observable<Value>) {
  const values: Value[] = [];
  stream$.subscribe((value) => values.push(value));
  return values[0];
}

beforeEach(() => {
  fetchStats.mockReset();
  jest.spyOn(console, 'error').mockImplementation();
});

it('takes the averages of the last month', () => {
  const answers: Partial<Record<string, CaseStatistic[]>> = {
    sold_price: [point(1), point(2)],
    sold_per_area_price: [point(3)],
    sold_time_on_market: [point(4)],
    sold_price_change_percentage: [point(-5)],
  };
  fetchStats.mockImplementation((asked) => of(asked.map(({ type }) => answers[type] ?? [])));
  expect(read(marketAverages(AREA, TODAY))).toEqual({
    avgSoldPrice: 2,
    avgPerAreaSoldPrice: 3,
    avgSoldTimeOnMarket: 4,
    avgPriceChangePercentage: -5,
  });
  expect(windows()).toEqual([['2026-11-01', '2026-12-17']]);
});

it.each([
  ['without any sale', () => of([[point(1)], [], [point(1)], [point(1)]])],
  ['that fails', () => throwError(() => new Error('500'))],
])('looks at one month more after one %s, and then gives up', (_case, answer) => {
  fetchStats.mockImplementation(answer);
  expect(read(marketAverages(AREA, TODAY))).toEqual({});
  expect(windows().map(([from]) => from)).toEqual(['2026-11-01', '2026-10-01']);
});

it('draws three years of prices, the oldest first', () => {
  fetchStats.mockReturnValue(of([[point(2, '02'), point(3, '03'), point(1, '01')]]));
  expect(read(soldPerAreaPrices(AREA, TODAY))?.map(({ value }) => value)).toEqual([1, 2, 3]);
  expect(windows()).toEqual([['2023-11-17', '2026-11-17']]);
  fetchStats.mockReturnValue(throwError(() => new Error('500')));
  expect(read(soldPerAreaPrices(AREA, TODAY))).toBeUndefined();
});

it.each([
  ['terraced house', 'villa and terraced house', '2300 Amager'],
  ['condo', 'condo', '2300 Amager'],
  // Summer houses are not sold in the middle of a town.
  ['holiday house', 'holiday house', 'København kommune'],
  ['farm', undefined, undefined],
] as const)('compares a %s with: %s, %s', (addressType, type, label) => {
  const { address } = CaseFactory.build();
  if (!address) throw new Error('The sample home lacks its address');
  const zip = { zipCode: 2300, name: 'Amager' };
  const municipality = { ...address.municipality, name: 'København' };
  const area = statisticsArea({ addressType, address: { ...address, zip, municipality } });
  expect([area?.statisticsAddressType, area?.locationLabel]).toEqual([type, label]);
  if (label?.startsWith('2300')) expect(area?.locationName).toBe('2300');
});
