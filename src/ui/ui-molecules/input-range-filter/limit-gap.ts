import type { Pair, Thumb } from '../range-slider/slider-values';

/** Keeps both ends near enough to each other: the one that was not moved follows. Without a gap, or with 0, all fits. */
export function limitGap([low, high]: Pair, maxGap = 0, moved: Thumb): Pair {
  if (!maxGap || high - low <= maxGap) return [low, high];
  return moved === 'low' ? [low, low + maxGap] : [high - maxGap, high];
}
