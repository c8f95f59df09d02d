import { useState } from 'react';
import type { Pair } from './slider-values';

/** What a slider shows while somebody moves it. It starts again from the given values whenever these change. */
export function useHeldValues(given: Pair): [held: Pair, hold: (values: Pair) => void] {
  const [{ from, held }, setState] = useState({ from: given, held: given });
  const hold = (values: Pair) => setState({ from: given, held: values });
  if (from[0] === given[0] && from[1] === given[1]) return [held, hold];
  hold(given);
  return [given, hold];
}
