import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';
import { Text } from '../text/text';

const LABELS: Partial<Record<string, string>> = {
  new: 'Nyhed',
  'on-market-again': 'Til salg igen',
};

export function UiCaseLabel({ value }: { value?: string }) {
  const label = caseLabelText(value);
  if (!label) return null;
  return (
    <View style={styles.chip}>
      <Text maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

export default UiCaseLabel;

export function caseLabelText(value = ''): string | undefined {
  return LABELS[value];
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    height: 32,
    paddingHorizontal: SPACING.sm,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  label: { ...TYPE.small, fontWeight: '600', color: COLORS.content.primary },
});
