import { startOfMonth } from 'date-fns/startOfMonth';
import { subMonths } from 'date-fns/subMonths';
import { catchError, map, type Observable, of, switchMap } from 'rxjs';
import { CaseStatisticType } from '@/api-client/enums';
import type { CaseStatistic } from '@/api-client/records/statistics';
import { casesService } from '@/data-access/cases/cases-service';
import { MARKET_INDEX_DATE_FORMAT } from '@/domain/shared-constants/market-index';
import { formatDate } from '@/domain/shared-formatters/format-date';
import type { MarketAverages } from '@/ui/ui-organisms/market-overview-section/market-cards';
import type { MarketChartPoint } from '@/ui/ui-organisms/market-overview-section/market-chart-point';
import type { StatisticsArea } from './statistics-area';

type AskedStatistic = {
  area: Pick<StatisticsArea, 'statisticsAddressType' | 'locationType' | 'locationName'>;
  types: readonly CaseStatisticType[];
  from: Date;
  to: Date;
};

const { SoldPrice, SoldPerAreaPrice, SoldTimeOnMarket, SoldPriceChangePercentage } = CaseStatisticType;
const AVERAGES = [SoldPrice, SoldPerAreaPrice, SoldTimeOnMarket, SoldPriceChangePercentage] as const;
const CHART_MONTHS = 37;

/** In place of averages that could not be had. An area without sales has none either. */
export const NO_ANSWER: MarketAverages = {};

/** Of the latest month. Where nothing was sold in the last one, a second one is looked at; then there are none. */
export function marketAverages(area: AskedStatistic['area'], today = new Date()): Observable<MarketAverages> {
  const ask = (months: number) =>
    fetchStatistics({
      area,
      types: AVERAGES,
      from: subMonths(startOfMonth(today), months),
      to: today,
    }).pipe(map((series) => series.map((points) => points.at(-1)?.value)));
  const isComplete = (values: readonly (number | undefined)[]) =>
    values.length === AVERAGES.length && !values.includes(undefined);

  return ask(1).pipe(
    switchMap((values) => (isComplete(values) ? of(values) : ask(2))),
    map((values) => {
      if (values.length === 0) return NO_ANSWER;
      if (!isComplete(values)) return {};
      const [avgSoldPrice, avgPerAreaSoldPrice, avgSoldTimeOnMarket, avgPriceChangePercentage] = values;
      return { avgSoldPrice, avgPerAreaSoldPrice, avgSoldTimeOnMarket, avgPriceChangePercentage };
    }),
  );
}

/** What a square metre was sold for, the oldest month first. Absent when it could not be had. */
export function soldPerAreaPrices(
  area: AskedStatistic['area'],
  today = new Date(),
): Observable<MarketChartPoint[] | undefined> {
  return fetchStatistics({
    area,
    types: [SoldPerAreaPrice],
    from: subMonths(today, CHART_MONTHS),
    to: subMonths(today, 1),
  }).pipe(
    map(
      ([points]) =>
        points &&
        [...points]
          .sort((one, other) => one.to.localeCompare(other.to))
          .map(({ value, from }) => ({ value, period: from })),
    ),
  );
}

/** One series for each type, and none at all after a failure. */
function fetchStatistics({ area, types, from, to }: AskedStatistic): Observable<CaseStatistic[][]> {
  const { statisticsAddressType: addressType, locationType, locationName } = area;
  const window = {
    from: formatDate(from, MARKET_INDEX_DATE_FORMAT),
    to: formatDate(to, MARKET_INDEX_DATE_FORMAT),
  };
  return casesService
    .fetchStats(types.map((type) => ({ type, addressType, locationType, locationName, ...window })))
    .pipe(
      map((series) => (series ?? []).map((points) => (points ?? []).filter(isPoint))),
      catchError((error) => {
        console.error('Failed to fetch cases stats due to:', error);
        return of([]);
      }),
    );
}

/** One without its month or its figure would take the whole chart along. */
function isPoint({ value, from, to }: Partial<CaseStatistic>) {
  return Number.isFinite(value) && from !== undefined && to !== undefined;
}
