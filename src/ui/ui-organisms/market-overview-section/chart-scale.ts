import type { MarketChartPoint } from './market-chart-point';

/** Shares of a power of ten that make round steps. */
const ROUND_STEPS = [0.25, 0.5, 1, 2, 2.5];
const MOST_STEPS = 4;

/** Round values at equal distances, from just below the lowest value to just above the highest. */
export function chartTicks(values: readonly number[]): number[] {
  const [lowest, highest] = [Math.min(...values), Math.max(...values)];
  // Points that are all alike still need some height around them.
  const span = highest - lowest || highest || 1;
  const power = 10 ** Math.floor(Math.log10(span));
  const step = (ROUND_STEPS.find((size) => span / (size * power) <= MOST_STEPS) ?? 1) * power;
  const first = Math.floor(lowest / step);
  const last = Math.max(first + 1, Math.ceil(highest / step));
  return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step);
}

/** Each year stands below the middle one of its points; the others have an empty label. */
export function yearLabels(points: readonly Pick<MarketChartPoint, 'period'>[]): string[] {
  const years = points.map(({ period }) => period.slice(0, 4));
  return years.map((year, index) => {
    const first = years.indexOf(year);
    const count = years.lastIndexOf(year) - first + 1;
    return index === first + Math.floor(count / 2) ? year : '';
  });
}
