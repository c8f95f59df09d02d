import { createStore } from '@/state/entity-store';
import type { SearchCasesResult } from './search-results';

/** One answered search for homes on the market, under the hash of its filters. */
export type SearchEntity = {
  id: string;
  result: SearchCasesResult;
  /** When the backend gave it, as `Date.now` tells the time. */
  answeredAt?: number;
};

export const searchStore = createStore<{ query: string }, SearchEntity>({
  name: 'search',
  initialState: { query: '' },
});
