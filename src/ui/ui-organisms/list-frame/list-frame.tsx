import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItem,
  type ListRenderItemInfo,
} from '@shopify/flash-list';
import { type ReactElement, type Ref, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { LoadFailed } from '@/ui/ui-molecules/load-failed/load-failed';
import { SPACING } from '@/ui-assets/spacing';
import { ListCell } from './list-cell';
import type { ListState } from './list-state';

type ListFrameProps<Row> = Omit<FlashListProps<Row>, 'data' | 'onEndReached' | 'onEndReachedThreshold'> & {
  ref?: Ref<FlashListRef<Row>>;
  /** From `listState`. */
  state: ListState;
  rows: readonly Row[];
  /** Says what could not be had. */
  failedTitle: string;
  onTryAgain: () => void;
  /** Takes the place of the list, its header and footer included. */
  empty: ReactElement;
  /** The rows stand in the middle of a wide screen. It scrolls wherever a finger is, also beside them. */
  columnWidth?: number;
  /** The end comes near. */
  onGrow?: () => void;
};

/** The list grows while this share of the screen is still to come. */
const END_THRESHOLD = 0.9;
/** Rows this far beyond the edges are drawn too, once people see those between them. */
const DRAW_DISTANCE = 500;
/** Their pictures come first. */
const AFTER_FIRST_ROWS_MS = 400;
const NO_ROWS: readonly never[] = [];
// A longer list replaces the shorter one in place; nothing has to be held still. One that begins further down learns only
// later how high the rows above are.
const KEEP_NO_POSITION = { disabled: true };

/** Any long list of cards. Its header and footer stand there while it searches, too. */
export function ListFrame<Row>({
  state,
  rows,
  failedTitle,
  onTryAgain,
  empty,
  columnWidth,
  onGrow,
  contentContainerStyle,
  renderItem,
  initialScrollIndex,
  ...list
}: ListFrameProps<Row>) {
  const [start] = useState(initialScrollIndex);
  const [isInSight, setIsInSight] = useState(false);
  const renderRow = useMemo(() => renderItem && drawAlone(renderItem), [renderItem]);
  if (state === 'failed') return <LoadFailed title={failedTitle} onTryAgain={onTryAgain} />;
  if (state === 'empty') return empty;
  const isShown = state === 'shown';
  return (
    <FlashList
      CellRendererComponent={ListCell}
      ItemSeparatorComponent={Separator}
      showsVerticalScrollIndicator={false}
      initialScrollIndex={start}
      maintainVisibleContentPosition={start ? undefined : KEEP_NO_POSITION}
      {...list}
      data={isShown ? rows : NO_ROWS}
      renderItem={renderRow}
      drawDistance={isInSight ? DRAW_DISTANCE : 0}
      // Called just before the first rows are painted.
      onLoad={() => setTimeout(() => setIsInSight(true), AFTER_FIRST_ROWS_MS)}
      onEndReachedThreshold={END_THRESHOLD}
      onEndReached={isShown ? onGrow : undefined}
      contentContainerStyle={[
        styles.content,
        contentContainerStyle,
        columnWidth !== undefined && [styles.column, { maxWidth: columnWidth + 2 * SPACING.lg }],
      ]}
    />
  );
}

/** A record that its card can't show costs that one card. */
function drawAlone<Row>(renderItem: ListRenderItem<Row>): ListRenderItem<Row> {
  return (info) => (
    <FailAlone of={info.item}>
      <Drawn draw={renderItem} info={info} />
    </FailAlone>
  );
}

type DrawnProps<Row> = { draw: ListRenderItem<Row>; info: ListRenderItemInfo<Row> };

/** Draws inside the boundary, so that this counts too. */
function Drawn<Row>({ draw, info }: DrawnProps<Row>) {
  return draw(info);
}

function Separator() {
  return <View style={styles.separator} />;
}

const styles = StyleSheet.create({
  // The button that turns a list into its map hovers over the free space at the end.
  content: { paddingBottom: 90 },
  // Margins reckoned from the window's width come a moment late when a tablet is turned. Too narrow for that long, the
  // header pushes the rows down, and browsers scroll after them.
  column: { alignSelf: 'center', width: '100%', paddingHorizontal: SPACING.lg },
  separator: { height: SPACING.xl },
});
