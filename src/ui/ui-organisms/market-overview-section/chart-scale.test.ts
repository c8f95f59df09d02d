import { chartTicks, yearLabels } from './chart-scale';

it.each([
  [
    [31_200, 35_800],
    [30_000, 32_000, 34_000, 36_000],
  ],
  [
    [18_000, 61_000],
    [0, 20_000, 40_000, 60_000, 80_000],
  ],
  [
    [20_000, 20_000],
    [20_000, 25_000],
  ],
])('spans %j with round values', (values, ticks) => {
  expect(chartTicks(values)).toEqual(ticks);
});

it('names each year below the middle of its months', () => {
  const months = (year: number, count: number) =>
    Array.from({ length: count }, (_, month) => ({
      period: `${year}-${String(month + 1).padStart(2, '0')}-01`,
    }));
  const labels = yearLabels([...months(2024, 12), ...months(2025, 11), ...months(2026, 1)]);
  expect(labels.flatMap((label, index) => (label ? [[label, index + 1]] : []))).toEqual([
    ['2024', 7],
    ['2025', 18],
    ['2026', 24],
  ]);
});
