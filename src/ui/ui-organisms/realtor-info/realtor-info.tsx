import { StyleSheet, View } from 'react-native';
import type { Realtor } from '@/api-client/records/realtor';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { useLargerOnTablets } from '@/ui/ui-atoms/text/use-larger-on-tablets';
import { COLORS } from '@/ui-assets/colors';

/** Who sells a home, and where to find them. */
export function RealtorInfo({ realtor }: { realtor?: Realtor }) {
  const sized = useLargerOnTablets();
  if (!realtor) return null;
  const { roadName, houseNumber, cityName } = realtor.contactInformation ?? {};
  const line = [styles.line, sized(16)];
  return (
    <View>
      <Heading level={2} style={[styles.title, sized(16)]}>
        Mæglerinfo
      </Heading>
      <Text style={line}>{realtor.name}</Text>
      {!!roadName && !!houseNumber && (
        <Text style={line}>
          {roadName} {houseNumber}
        </Text>
      )}
      <Text style={line}>{cityName}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: 'bold', color: COLORS.content.primary },
  line: { color: COLORS.content.greys3 },
});
