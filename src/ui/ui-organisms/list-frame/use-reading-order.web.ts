import { type RefObject, useLayoutEffect } from 'react';
import type { ViewInstance } from 'react-native';

/**
 * The list uses its rows again in any order, which keys and screen readers would follow. Browsers that don't know these
 * properties yet still do.
 */
export function useReadingOrder(row: RefObject<ViewInstance | null>, index: number) {
  useLayoutEffect(() => {
    const element = row.current as unknown as HTMLElement;
    element.parentElement?.style.setProperty('reading-flow', 'source-order');
    element.style.setProperty('reading-order', String(index));
  }, [row, index]);
}
