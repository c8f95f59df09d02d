import { StyleSheet, Text, View } from 'react-native';
import type { AddressType } from '@/api-client/enums';
import { formatMapPinLabel } from '@/domain/shared-formatters/format-map-pin-label';
import { getColorByAddressType } from '@/ui-assets/address-type-color';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { LARGEST_FONT_SCALE } from '@/ui-assets/type';

type MapPinProps = {
  selected?: boolean;
  price?: number;
  propertiesCount?: number;
  addressType?: AddressType;
};

/** Presses are for the map's marker around it to answer. */
export function MapPin({ selected = false, price, propertiesCount = 1, addressType }: MapPinProps) {
  const look = {
    borderColor: getColorByAddressType(addressType),
    backgroundColor: selected ? COLORS.content.primary : COLORS.white,
  };
  return (
    // Android takes the picture of a marker from its first view, which must be all of the pin.
    <View collapsable={false} style={styles.pin}>
      <View style={[styles.body, look]}>
        {/* Not our own typeface: maps turn markers into pictures before it may have loaded. */}
        <Text
          maxFontSizeMultiplier={LARGEST_FONT_SCALE}
          style={[styles.label, selected && styles.selectedLabel]}
        >
          {formatMapPinLabel({ amount: price, count: propertiesCount })}
        </Text>
      </View>
      <View style={[styles.arrow, look]} />
    </View>
  );
}

export default MapPin;

const styles = StyleSheet.create({
  pin: { alignSelf: 'flex-start', paddingBottom: 4 },
  body: {
    paddingHorizontal: SPACING.xs,
    paddingVertical: SPACING.xxs,
    borderWidth: 0.5,
    borderRadius: CORNERS.round,
    ...SHADOWS.card,
  },
  arrow: {
    position: 'absolute',
    bottom: 1,
    left: '50%',
    marginLeft: -4,
    width: 8,
    height: 8,
    borderRightWidth: 0.5,
    borderBottomWidth: 0.5,
    transform: [{ rotate: '45deg' }],
  },
  label: { fontSize: 10, fontWeight: '500', color: COLORS.content.primary },
  selectedLabel: { color: COLORS.white },
});
