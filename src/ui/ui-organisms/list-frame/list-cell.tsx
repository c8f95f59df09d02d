import { useFlashListContext } from '@shopify/flash-list';
import type { RefObject } from 'react';
import { type LayoutChangeEvent, View, type ViewInstance, type ViewProps } from 'react-native';
import { useReadingOrder } from './use-reading-order';

type ListCellProps = ViewProps & { ref: RefObject<ViewInstance | null>; index: number };

/**
 * What a list puts around each row. A shorter list is drawn in several steps, and between these a row that is about to
 * leave may still report its size. The list no longer knows that row, and would throw.
 */
export function ListCell({ ref, index, onLayout, ...view }: ListCellProps) {
  useReadingOrder(ref, index);
  const list = useFlashListContext();
  const report = (event: LayoutChangeEvent) => {
    const count = list?.getRef()?.props.data?.length ?? 0;
    if (index < count) onLayout?.(event);
  };
  return <View {...view} ref={ref} onLayout={report} />;
}
