import { useEffect, useState } from 'react';
import type { ListState } from '@/ui/ui-organisms/list-frame/list-state';

/**
 * Says that there are no homes only once the search has come to rest, so that no page flashes by, and goes on saying so
 * until the next search in the same place has.
 */
export function useRestingState(
  state: ListState,
  isLoading: boolean,
  isElsewhere: boolean,
  restMs: number,
): ListState {
  const [isEmpty, setIsEmpty] = useState(false);
  useEffect(() => {
    // What the search before a failure found, or one in another place, says nothing of the next.
    const isNew = state === 'failed' || isElsewhere;
    if (isNew) setIsEmpty(false);
    if (isLoading || isNew) return;
    const timer = setTimeout(() => setIsEmpty(state === 'empty'), restMs);
    return () => clearTimeout(timer);
  }, [state, isLoading, isElsewhere, restMs]);

  if (restMs === 0 || state === 'failed' || isElsewhere) return state;
  if (isEmpty) return 'empty';
  return state === 'empty' ? 'searching' : state;
}
