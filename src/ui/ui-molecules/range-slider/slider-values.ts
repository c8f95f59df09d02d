export type Pair = readonly [low: number, high: number];
export type Thumb = 'low' | 'high';

export type SliderScale = {
  range: Pair;
  step: number;
  /** Whether both thumbs may stand on the same value. */
  allowOverlap: boolean;
};

/** Where a thumb may go: to a step, and never past the other thumb. */
export function placeThumb(thumb: Thumb, wanted: number, [low, high]: Pair, scale: SliderScale): Pair {
  'worklet';
  const {
    range: [min, max],
    step,
    allowOverlap,
  } = scale;
  const apart = allowOverlap ? 0 : step;
  const value = Math.min(max, min + Math.round((wanted - min) / step) * step);
  return thumb === 'low'
    ? [Math.max(min, Math.min(value, high - apart)), high]
    : [low, Math.min(max, Math.max(value, low + apart))];
}

/** The thumb that somebody means who drags from here. Of two in one place, the one that can follow. */
export function chooseThumb(from: number, isToRight: boolean, [low, high]: Pair): Thumb {
  'worklet';
  if (low === high) return isToRight ? 'high' : 'low';
  return Math.abs(from - low) < Math.abs(from - high) ? 'low' : 'high';
}

const KEY_STEPS = 100;

/** One press of a key. Fine scales go by larger steps, or nobody would get anywhere. */
export function keyStep({ range: [min, max], step }: SliderScale): number {
  return Math.max(1, Math.round((max - min) / KEY_STEPS / step)) * step;
}
