/*
 * Draws a list of ranges with one of them ticked, made from a flat list of steps.
 * formatArrayIntoPairs groups the steps, and findPairIndex picks the row that is ticked at first.
 * From then on a press moves the tick, which is kept as an index into the pairs and so depends on
 * their order.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Pair } from '@/ui/ui-molecules/range-slider/slider-values';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { colors } from '../../tokens/colors';
import { iconSizes } from '../../tokens/sizes';
import { MobileUiIcon } from '../mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';
import { Pressable } from '../pressable/pressable';
import { findPairIndex, formatArrayIntoPairs } from './range-pairs';

export type SelectionListProps = {
  /** What is chosen. */
  'aria-label': string;
  /**
   * These must rise, since the pairs are turned round but not sorted: 1, 2, 3 gives [3, 3] and
   * then [1, 2]. They must not repeat either, as the first number of a pair is the key of its row.
   */
  steps: readonly (number | string)[];
  /** Only the lower bound decides which range is chosen at first. */
  values?: readonly [from?: number, to?: number];
  /** The first row stands for all that is more. */
  addPlusOnEnd?: boolean;
  onValueChange?: (range: Pair) => void;
};

/** One range out of several, the highest first. */
export function SelectionList({
  'aria-label': label,
  steps,
  values,
  addPlusOnEnd = false,
  onValueChange,
}: SelectionListProps) {
  const pairs = formatArrayIntoPairs(steps);
  // Worked out on the first render only, so a later change of `values` doesn't move the tick. A
  // missing number, or one that begins or ends no pair, ticks the first row.
  const [selected, setSelected] = useState(() => findPairIndex(pairs, values?.[0]));
  return (
    <View role="radiogroup" aria-label={label}>
      {pairs.map((pair, index) => {
        // The text ends at second + 1, where the next higher range begins when the steps are whole
        // years: [2020, 2021] reads "2020 - 2022". The first row shows its first number alone.
        const [first, second] = pair;
        const isSelected = index === selected;
        return (
          <Pressable
            key={first}
            role="radio"
            aria-checked={isSelected}
            style={styles.row}
            contentStyle={styles.content}
            onPress={() => {
              // Hands over the pair itself, [2020, 2021], and not the end that the text shows.
              onValueChange?.(pair);
              setSelected(index);
            }}
          >
            <MobileUiText size={16}>
              {index > 0 ? `${first} - ${second + 1}` : `${first}${addPlusOnEnd ? '+' : ''}`}
            </MobileUiText>
            {isSelected && <MobileUiIcon name="check" style={styles.check} />}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors.lightGray,
  },
  content: { flexDirection: 'row', alignItems: 'center' },
  check: { width: iconSizes.small, height: iconSizes.small, marginLeft: 16, color: colors.red },
});
