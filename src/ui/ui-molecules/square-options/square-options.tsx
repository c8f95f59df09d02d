import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';

type SquareOptionsProps<Value> = {
  options: readonly Value[];
  selected: readonly Value[];
  nameOf: (option: Value) => string;
  children: (option: Value) => ReactNode;
  onSelect: (option: Value) => void;
};

const SIZE = 40;

/** A row of small choices, any number of which can be on. It closes up before it has to scroll. */
export function SquareOptions<Value extends string | number>(props: SquareOptionsProps<Value>) {
  const { options, selected, nameOf, children, onSelect } = props;
  const maxWidth = options.length * (SIZE + SPACING.md) - SPACING.md;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroller}
      contentContainerStyle={[styles.row, { maxWidth }]}
    >
      {options.map((option) => (
        <PressArea
          key={option}
          role="checkbox"
          aria-label={nameOf(option)}
          aria-checked={selected.includes(option)}
          reach={2}
          style={[styles.option, selected.includes(option) && styles.selected]}
          onPress={() => onSelect(option)}
        >
          {children(option)}
        </PressArea>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // No higher than its options, wherever it stands.
  scroller: { flexGrow: 0 },
  row: { flexGrow: 1, justifyContent: 'space-between', gap: SPACING.xs },
  option: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  selected: { borderWidth: 2, borderColor: COLORS.content.primary },
});
