import { type RefObject, useCallback } from 'react';
import { mobileFavoritesStore } from '@/services/mobile-favorites/mobile-favorites-store';

export type LookedAtHome = { page: number; newest?: string; id: string };

/**
 * Remembers which home of a page people look at: the layout of a turned tablet begins there, and so does the list after a look
 * at the saved searches. Whoever has saved another home since looks for that one, at the top.
 */
export function useLookedAtHome(last: RefObject<LookedAtHome | undefined>, page: number) {
  const look = useCallback(
    (id: string) => {
      last.current = { page, newest: newestHome(), id };
    },
    [last, page],
  );
  const isSamePage = last.current?.page === page && last.current.newest === newestHome();
  return { look, lookedAt: isSamePage ? last.current?.id : undefined };
}

function newestHome() {
  const [newest] = mobileFavoritesStore.value.entities.keys();
  return newest;
}
