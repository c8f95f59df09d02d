import { type RefObject, useCallback } from 'react';

export type LookedAtHome = { page: number; id: string };

/**
 * Remembers which home of a page people look at: the layout of a turned tablet begins there, and so does the list after a look
 * at the saved searches.
 */
export function useLookedAtHome(last: RefObject<LookedAtHome | undefined>, page: number) {
  const look = useCallback(
    (id: string) => {
      last.current = { page, id };
    },
    [last, page],
  );
  return { look, lookedAt: last.current?.page === page ? last.current.id : undefined };
}
