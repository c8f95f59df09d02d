import { StyleSheet, View } from 'react-native';
import type { Realtor } from '@/api-client/records/realtor';
import { Text } from '@/ui/ui-atoms/text/text';
import { SectionHeading } from '@/ui/ui-molecules/section-heading/section-heading';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

/** Who sells a home, and where to find them. */
export function RealtorInfo({ realtor }: { realtor?: Realtor }) {
  if (!realtor) return null;
  const { roadName, houseNumber, cityName } = realtor.contactInformation ?? {};
  return (
    <View style={styles.section}>
      <SectionHeading title="Mæglerinfo" />
      <View>
        <Text style={styles.line}>{realtor.name}</Text>
        {!!roadName && !!houseNumber && (
          <Text style={styles.line}>
            {roadName} {houseNumber}
          </Text>
        )}
        <Text style={styles.line}>{cityName}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.md },
  line: { ...TYPE.body, color: COLORS.content.secondary },
});
