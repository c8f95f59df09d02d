import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

export type CardRowProps<Home> = {
  homes: readonly Home[];
  keyOf: (home: Home) => string;
  /** The share of the window that a card takes. */
  widthFactor?: number;
  /** Before the first card and after the last one. */
  sideRoom?: number;
  renderCard: (home: Home, size: { width: number; imageHeight: number }) => ReactElement;
};

/** Cards side by side. The next one looks in, so that people know to go on. */
export function CardRow<Home>({
  homes,
  keyOf,
  widthFactor = 0.75,
  sideRoom = SPACING.lg,
  renderCard,
}: CardRowProps<Home>) {
  const width = useDimensions('window').width * widthFactor;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={{ paddingHorizontal: sideRoom }}
      data={homes}
      keyExtractor={keyOf}
      ItemSeparatorComponent={Gap}
      renderItem={({ item }) => renderCard(item, { width, imageHeight: width / 2 })}
    />
  );
}

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({
  // In a column a list would take all the height there is.
  list: { flexGrow: 0, backgroundColor: COLORS.white },
  gap: { width: SPACING.md },
});
