import { useState } from 'react';
import { Subject } from 'rxjs';
import { inOrder, type Pair } from './slider-values';

/**
 * What a slider holds until its caller takes it over. It starts again from the given values whenever these change, unless
 * they are what it holds, in order: who types "fra" above "til" is about to type "til" too.
 * While a finger moves a thumb, `moving$` tells those who show the numbers; the slider itself need not be drawn anew.
 */
export function useHeldValues(given: Pair) {
  const [moving$] = useState(() => new Subject<Pair | undefined>());
  const [state, setState] = useState({ given, held: given });
  const held = isSame(given, state.given) || isSame(given, inOrder(state.held)) ? state.held : given;
  if (!isSame(given, state.given)) setState({ given, held });

  const hold = (values: Pair) => {
    moving$.next(undefined);
    setState({ given, held: values });
  };
  return { held, hold, moving$ };
}

function isSame([low, high]: Pair, other: Pair) {
  return low === other[0] && high === other[1];
}
