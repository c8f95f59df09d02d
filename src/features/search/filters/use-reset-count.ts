import { useEffect, useState } from 'react';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';

/** As a key, it lets a reset also drop what was typed and not yet taken over. */
export function useResetCount() {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const subscription = mobileSearchService.filtersReset.subscribe(() => setCount((before) => before + 1));
    return () => subscription.unsubscribe();
  }, []);
  return count;
}
