import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/ui/ui-atoms/spinner/spinner';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { SectionHeading } from '../section-heading/section-heading';

type CaseTrafficStatisticSectionProps = {
  loading?: boolean;
  totalClickCount?: number;
  totalFavourites?: number;
};

/** How many people have a home in mind. */
export function CaseTrafficStatisticSection({
  loading = false,
  totalClickCount,
  totalFavourites,
}: CaseTrafficStatisticSectionProps) {
  return (
    <View style={styles.section}>
      <SectionHeading
        title="Besøgsstatistik"
        subtitle="Se, hvor mange af Kalvoras brugere, der har klikket sig videre til ejendomsmægler og gemt boligen"
      />
      <View style={styles.box}>
        <Text style={styles.bold}>Så mange brugere har</Text>
        <View style={styles.columns}>
          <Count label="Klikket til mægler" count={totalClickCount} loading={loading} />
          <Count label="Gemt boligen" count={totalFavourites} loading={loading} />
        </View>
      </View>
    </View>
  );
}

export default CaseTrafficStatisticSection;

function Count({ label, count, loading }: { label: string; count?: number; loading: boolean }) {
  return (
    <View style={styles.column}>
      <Text style={styles.label}>{label}</Text>
      {loading ? (
        <Spinner size="small" aria-label="Indlæser" color={COLORS.content.primary} style={styles.spinner} />
      ) : (
        <Text style={styles.count}>{count ?? '-'}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 34 },
  box: {
    gap: SPACING.sm,
    padding: SPACING.md,
    borderWidth: 1,
    borderColor: COLORS.border.greys10,
    borderRadius: CORNERS.medium,
  },
  bold: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  columns: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 40, rowGap: SPACING.sm },
  column: { alignItems: 'flex-start' },
  label: { ...TYPE.small, color: COLORS.content.secondary },
  count: { ...TYPE.title, fontWeight: 'bold', color: COLORS.content.primary },
  spinner: { height: TYPE.title.lineHeight },
});
