import { StyleSheet, View } from 'react-native';
import type { AddressType } from '@/api-client/enums';
import { rentalAddressTypesSynonyms } from '@/domain/shared-constants/address-types/address-type-names';
import { formatAddressMultiLine } from '@/domain/shared-formatters/format-address';
import { formatAddressTypes } from '@/domain/shared-formatters/format-address-type';
import { ArrowButton } from '@/ui/ui-atoms/arrow-button/arrow-button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { MapDrawing } from './map-drawing';

type AddressPresentationCardProps = {
  address: Parameters<typeof formatAddressMultiLine>[0];
  type?: AddressType;
  secondaryType?: AddressType;
  isRental?: boolean;
  /** Opens the map. */
  onPress?: () => void;
};

/** What kind of home it is, and where. */
export function AddressPresentationCard({
  address,
  type,
  secondaryType,
  isRental = false,
  onPress,
}: AddressPresentationCardProps) {
  const [road, town] = formatAddressMultiLine(address);
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text style={styles.type}>
          {formatAddressTypes(type, secondaryType, isRental ? rentalAddressTypesSynonyms : undefined)}
        </Text>
        <Heading level={1} takenWidth={MAP_WIDTH + SPACING.md} style={styles.road}>
          {road}
        </Heading>
        <Text style={styles.town}>{town}</Text>
        {onPress && (
          <View style={styles.toMap}>
            <ArrowButton onPress={onPress}>Se på kort</ArrowButton>
          </View>
        )}
      </View>
      {/* "Se på kort" says the same, so screen readers and keys pass by the picture. */}
      <PressArea
        role="none"
        aria-hidden
        tabIndex={-1}
        disabled={!onPress}
        style={styles.map}
        onPress={onPress}
      >
        <MapDrawing />
        <Icon name="RedPresentationPin" size="custom" style={styles.pin} />
      </PressArea>
    </View>
  );
}

export default AddressPresentationCard;

const MAP_WIDTH = 85;
const PIN_SIZE = 34;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACING.md },
  texts: { flex: 1 },
  type: { ...TYPE.small, marginBottom: SPACING.xxs, color: COLORS.content.secondary },
  road: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  town: { ...TYPE.body, color: COLORS.content.secondary },
  toMap: { alignSelf: 'flex-start', marginTop: SPACING.sm },
  map: { width: MAP_WIDTH, height: 102, borderRadius: CORNERS.medium, overflow: 'hidden' },
  pin: { position: 'absolute', top: 34, left: 25.5, width: PIN_SIZE, height: PIN_SIZE },
});
