import type { Pair, Thumb } from '../range-slider/slider-values';

/**
 * Keeps both ends near enough to each other, and in their order: the one that was not moved follows. Without a gap, or
 * with 0, anything goes.
 */
export function limitGap([low, high]: Pair, maxGap = 0, moved: Thumb): Pair {
  if (!maxGap) return [low, high];
  const gap = Math.min(maxGap, Math.max(0, high - low));
  return moved === 'low' ? [low, low + gap] : [high - gap, high];
}
