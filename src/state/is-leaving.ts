import { createContext } from 'react';

/**
 * Whether the screen around is on its way out. It slides away as people left it: the start of the search, for one, empties
 * the filters of the results that still cover it.
 */
export const IsLeaving = createContext<{ readonly current: boolean }>({ current: false });
