import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useEffect, useState } from 'react';
import { Subject } from 'rxjs';
import { foreground } from '@/platform/foreground/foreground';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';

type OnScroll = FlashListProps<unknown>['onScroll'];

/**
 * Phones keep the app as it was for days. Whoever comes back to the top of a list finds it up to date. Whoever reads on
 * further down is left alone, as new homes would push away the one in sight. Gives what the list has to tell of scrolling.
 */
export function useRefreshOnReturn<Home>(
  list: RefObject<FlashListRef<Home> | null>,
  isSeen: boolean,
  onScroll: OnScroll,
): NonNullable<OnScroll> {
  const [scrolled$] = useState(() => new Subject<void>());
  useEffect(() => {
    if (!isSeen) return;
    return foreground.onReturn(() => {
      const offset = list.current?.getAbsoluteLastScrollOffset() ?? 0;
      if (offset <= 0) mobileSearchService.refresh(scrolled$);
    });
  }, [list, isSeen, scrolled$]);
  return useCallback(
    (event) => {
      scrolled$.next();
      onScroll?.(event);
    },
    [scrolled$, onScroll],
  );
}
