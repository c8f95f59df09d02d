/*
 * Draws a pressable card with the home's type and town on the left and a small map with a pin on
 * the right. The texts come from the address, while `MapDrawing` is given no address at all. The
 * whole card is one control, and a press anywhere on it runs `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import type { CasePreview } from '@/api-client/records/case-preview';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { MapDrawing } from '../address-presentation-card/map-drawing';

type CasePreviewPresentationCardProps = {
  /**
   * Only the address is read, so a caller need not have a whole preview.
   */
  casePreview: Pick<CasePreview, 'address'>;
  /** Opens the map. */
  onPress?: () => void;
};

/** What kind of home comes soon, and in which town. Its realtor keeps the road back. */
export function CasePreviewPresentationCard({
  casePreview: { address },
  onPress,
}: CasePreviewPresentationCardProps) {
  const type = formatAddressType(address?.type);
  // Missing parts are dropped before joining, so no stray space is left: 8000 and Aarhus give
  // "8000 Aarhus", a name alone gives "Aarhus", and no address gives an empty string.
  const town = [address?.zip?.zipCode, address?.zip?.name].filter(Boolean).join(' ');
  return (
    <PressArea aria-label={`${type} ${town}, se på kort`} style={styles.card} onPress={onPress}>
      <View style={styles.texts}>
        <Text style={styles.type}>{type}</Text>
        <Text style={styles.town}>{town}</Text>
      </View>
      <View style={styles.map}>
        <MapDrawing />
        <View style={styles.tint} />
        <Icon name="RedPresentationPin" size="custom" style={styles.pin} />
      </View>
    </PressArea>
  );
}

export default CasePreviewPresentationCard;

/**
 * The pin is centred by the map's alignment although it is positioned absolutely, which leaves (68
 * - 32) / 2 = 18 on each side.
 */
const MAP_SIZE = 68;
const PIN_SIZE = 32;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.md,
    padding: SPACING.md,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  texts: { flex: 1 },
  type: { ...TYPE.small, color: COLORS.content.tertiary },
  town: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  map: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MAP_SIZE,
    height: MAP_SIZE,
    borderRadius: CORNERS.medium,
    overflow: 'hidden',
  },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(228, 9, 32, 0.1)' },
  pin: { position: 'absolute', width: PIN_SIZE, height: PIN_SIZE },
});
