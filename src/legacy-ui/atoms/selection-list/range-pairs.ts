import type { Pair } from '@/ui/ui-molecules/range-slider/slider-values';

/** Two steps make one range, the highest first. A last step without a partner is a range by itself. */
export function formatArrayIntoPairs(steps: readonly (number | string)[]): Pair[] {
  const pairs: Pair[] = [];
  for (let place = 0; place < steps.length; place += 2) {
    const first = Number(steps[place]);
    pairs.unshift([first, Number(steps[place + 1] ?? first)]);
  }
  return pairs;
}

/** The range that a number begins or ends; the first one where there is none. */
export function findPairIndex(pairs: readonly Pair[], value?: number): number {
  const index = pairs.findIndex((pair) => value !== undefined && pair.includes(value));
  return Math.max(0, index);
}
