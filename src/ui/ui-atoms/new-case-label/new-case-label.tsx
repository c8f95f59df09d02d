/*
 * Draws a small chip with a fixed Danish text.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { Text } from '../text/text';

export function NewCaseLabel() {
  return (
    <View style={styles.chip}>
      <Text style={styles.label}>Ny bolig</Text>
    </View>
  );
}

export default NewCaseLabel;

/**
 * `alignSelf` keeps the chip as wide as its text in a column, where it would otherwise be
 * stretched. The weight and colour follow `TYPE.small`, so they win over any given there.
 */
const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: SPACING.xs,
    paddingVertical: SPACING.xxs,
    borderRadius: CORNERS.small,
    backgroundColor: COLORS.bg.historyOnMarket,
  },
  label: { ...TYPE.small, fontWeight: '600', color: COLORS.theme.green[700] },
});
