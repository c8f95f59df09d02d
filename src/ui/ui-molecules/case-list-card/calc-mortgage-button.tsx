import { StyleSheet } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';

export function CalcMortgageButton({ onPress }: { onPress: () => void }) {
  return (
    <PressArea reach={10} style={styles.button} onPress={onPress}>
      <Text style={styles.label}>Beregn boliglån</Text>
      <Icon name="ArrowRight" size="xs" />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xxs,
    height: 24,
    paddingHorizontal: SPACING.xs,
    borderWidth: 1,
    borderColor: COLORS.border.greys10,
    borderRadius: CORNERS.round,
  },
  label: { fontSize: 10, lineHeight: 16, fontWeight: '600', color: COLORS.content.primary },
});
