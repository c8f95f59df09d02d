import { useState } from 'react';
import { Subject } from 'rxjs';
import type { Pair } from './slider-values';

/**
 * What a slider holds until its caller takes it over. It starts again from the given values whenever these change.
 * While a finger moves a thumb, `moving$` tells those who show the numbers; the slider itself need not be drawn anew.
 */
export function useHeldValues(given: Pair) {
  const [moving$] = useState(() => new Subject<Pair | undefined>());
  const [state, setState] = useState({ given, held: given });
  const isOutdated = state.given[0] !== given[0] || state.given[1] !== given[1];
  if (isOutdated) setState({ given, held: given });

  const hold = (values: Pair) => {
    moving$.next(undefined);
    setState({ given, held: values });
  };
  return { held: isOutdated ? given : state.held, hold, moving$ };
}
