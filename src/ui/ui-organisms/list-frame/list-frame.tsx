import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/ui/ui-molecules/load-failed/load-failed';
import { SPACING } from '@/ui-assets/spacing';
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
  /** The end comes near. */
  onGrow?: () => void;
};

/** The list grows while this share of the screen is still to come. */
const END_THRESHOLD = 0.9;
const NO_ROWS: readonly never[] = [];
// A longer list replaces the shorter one in place; nothing has to be held still.
const KEEP_NO_POSITION = { disabled: true };

/** Any long list of cards. Its header and footer stand there while it searches, too. */
export function ListFrame<Row>({
  state,
  rows,
  failedTitle,
  onTryAgain,
  empty,
  onGrow,
  contentContainerStyle,
  ...list
}: ListFrameProps<Row>) {
  if (state === 'failed') return <LoadFailed title={failedTitle} onTryAgain={onTryAgain} />;
  if (state === 'empty') return empty;
  const isShown = state === 'shown';
  return (
    <FlashList
      ItemSeparatorComponent={Separator}
      showsVerticalScrollIndicator={false}
      maintainVisibleContentPosition={KEEP_NO_POSITION}
      {...list}
      data={isShown ? rows : NO_ROWS}
      onEndReachedThreshold={END_THRESHOLD}
      onEndReached={isShown ? onGrow : undefined}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

function Separator() {
  return <View style={styles.separator} />;
}

const styles = StyleSheet.create({
  // The button that turns a list into its map hovers over the free space at the end.
  content: { paddingBottom: 90 },
  separator: { height: SPACING.xl },
});
