import { type RefObject, use, useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { ScrollPage } from './scroll-page';

/**
 * What is folded above a view lets all below it move up, and people would find themselves in the middle of something else.
 * The page follows, so that the view stays under their finger. Gives what has to be called before the fold.
 */
export function useKeptPlace(view: RefObject<ViewInstance | null>, isExpanded: boolean): () => void {
  const topBefore = useRef<number>(undefined);
  const scrollPage = use(ScrollPage);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once it is folded
  useLayoutEffect(() => {
    if (topBefore.current !== undefined) scrollPage?.(topOf(view.current) - topBefore.current);
    topBefore.current = undefined;
  }, [isExpanded]);

  return () => {
    if (scrollPage) topBefore.current = topOf(view.current);
  };
}

function topOf(view: ViewInstance | null) {
  return view?.getBoundingClientRect().top ?? 0;
}
