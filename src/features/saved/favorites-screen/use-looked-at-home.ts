import { useCallback, useRef } from 'react';

/** Remembers which home of a page people look at: the layout of a turned tablet begins there. */
export function useLookedAtHome(page: number) {
  const last = useRef<{ page: number; id: string }>(undefined);
  const look = useCallback(
    (id: string) => {
      last.current = { page, id };
    },
    [page],
  );
  return { look, lookedAt: last.current?.page === page ? last.current.id : undefined };
}
