import { useEffect, useState } from 'react';
import type { ListState } from '@/ui/ui-organisms/list-frame/list-state';

/**
 * Says that there are no homes only once the search has come to rest, so that no page flashes by, and goes on saying so
 * until the next search has.
 */
export function useRestingState(state: ListState, isLoading: boolean, restMs: number): ListState {
  const [isEmpty, setIsEmpty] = useState(false);
  useEffect(() => {
    // A further try says that it searches, whatever the search before the failure found.
    if (state === 'failed') setIsEmpty(false);
    if (isLoading || state === 'failed') return;
    const timer = setTimeout(() => setIsEmpty(state === 'empty'), restMs);
    return () => clearTimeout(timer);
  }, [state, isLoading, restMs]);

  if (restMs === 0 || state === 'failed') return state;
  if (isEmpty) return 'empty';
  return state === 'empty' ? 'searching' : state;
}
