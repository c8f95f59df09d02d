export type Pair = readonly [low: number, high: number];
export type Thumb = 'low' | 'high';

export type SliderScale = {
  range: Pair;
  step: number;
  /** Whether both thumbs may stand on the same value. */
  allowOverlap: boolean;
};

/** Ends that are typed one after the other may stand the wrong way round for a while. */
export function inOrder([one, other]: Pair): Pair {
  return [Math.min(one, other), Math.max(one, other)];
}

/** Where a thumb stands for a value: at the end of the range if that lies beyond it. */
export function toPlace(value: number, [min, max]: Pair): number {
  'worklet';
  return Math.min(max, Math.max(min, value));
}

/**
 * Where a thumb may go: to a step, and never past the other thumb. Until it goes somewhere else it keeps its value, which
 * may lie beyond the range.
 */
export function placeThumb(thumb: Thumb, wanted: number, values: Pair, scale: SliderScale): Pair {
  'worklet';
  const { range, step, allowOverlap } = scale;
  const [min] = range;
  const apart = allowOverlap ? 0 : step;
  const [low, high] = [toPlace(values[0], range), toPlace(values[1], range)];
  const value = toPlace(min + Math.round((wanted - min) / step) * step, range);
  if (thumb === 'low') {
    const place = toPlace(Math.min(value, high - apart), range);
    return place === low ? values : [place, values[1]];
  }
  const place = toPlace(Math.max(value, low + apart), range);
  return place === high ? values : [values[0], place];
}

/** The thumb that somebody means who drags from here. Of two that cover each other, the one that can follow. */
export function chooseThumb(from: number, isToRight: boolean, [low, high]: Pair, covered: number): Thumb {
  'worklet';
  const isOnBoth = high - low <= covered && from >= low - 2 * covered && from <= high + 2 * covered;
  if (isOnBoth) return isToRight ? 'high' : 'low';
  return from < (low + high) / 2 ? 'low' : 'high';
}

const KEY_STEPS = 100;

/** One press of a key. Fine scales go by larger steps, or nobody would get anywhere. */
export function keyStep({ range: [min, max], step }: SliderScale): number {
  return Math.max(1, Math.round((max - min) / KEY_STEPS / step)) * step;
}
