import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';
import type { MarketCardTexts } from './market-cards';

export function MarketCard({ title, fact, description: [before, after], highlighted }: MarketCardTexts) {
  return (
    <View style={styles.card}>
      <Heading level={3} style={styles.title}>
        {title}
      </Heading>
      <Text maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.fact}>
        {fact}
      </Text>
      <Text numberOfLines={3} maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.description}>
        {before} <Text style={styles.highlighted}>{highlighted} </Text>
        {after}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 212,
    minHeight: 170,
    padding: SPACING.md,
    borderWidth: 1,
    borderColor: COLORS.border.greys10,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  title: { ...TYPE.body, color: COLORS.content.secondary },
  fact: { ...TYPE.title, marginBottom: SPACING.sm, fontWeight: 'bold', color: COLORS.content.primary },
  description: { ...TYPE.body, color: COLORS.content.secondary },
  highlighted: { fontWeight: 'bold', color: COLORS.content.primary },
});
