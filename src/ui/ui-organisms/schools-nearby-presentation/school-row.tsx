import { StyleSheet, View } from 'react-native';
import { formatDistance } from '@/domain/shared-formatters/format-distance';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS, QUIET_TEXT } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';
import type { School } from './schools-nearby';

export function SchoolRow({ school, isFirst }: { school: School; isFirst: boolean }) {
  const { name, distance, overallIndicatorResponse, principalGPA } = school;
  return (
    <View style={[styles.row, !isFirst && styles.lineAbove]}>
      <Heading level={3} style={styles.name}>
        {name}
      </Heading>
      <View style={styles.facts}>
        {!!distance && <Fact label="Afstand" value={formatDistance(distance)} />}
        <Fact label="Trivsel" value={score(overallIndicatorResponse, '6.0')} />
        <Fact label="Karaktergns." value={score(principalGPA, '12')} />
      </View>
    </View>
  );
}

function Fact({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.fact}>
      <Text maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.label}>
        {label}
      </Text>
      <Text maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

function score(value: number | undefined, best: string) {
  return value ? `${value} af ${best}` : 'Ikke oplyst';
}

const styles = StyleSheet.create({
  row: { gap: SPACING.xs, paddingVertical: SPACING.md },
  lineAbove: { borderTopWidth: 1, borderColor: COLORS.border.greys10 },
  name: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  facts: { flexDirection: 'row', gap: SPACING.xs },
  fact: { flex: 1 },
  label: { ...TYPE.small, color: QUIET_TEXT },
  value: { ...TYPE.body, color: COLORS.content.primary },
});
