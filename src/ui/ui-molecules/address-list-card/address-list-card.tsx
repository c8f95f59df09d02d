import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Address, PostalAddress } from '@/api-client/records/address';
import { formatAddressNoCity } from '@/domain/shared-formatters/format-address';
import { formatAddressType } from '@/domain/shared-formatters/format-address-type';
import { formatDate } from '@/domain/shared-formatters/format-date';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { LastingPicture } from '@/ui/ui-atoms/lasting-picture/lasting-picture';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { CardArea } from '../card-area/card-area';
import { favoriteLabel } from '../card-area/favorite-label';

const soldPicture: number = require('./sold.png');

type ListedAddress = PostalAddress & Pick<Address, 'addressID' | 'addressType' | 'registrations'>;

type AddressListCardProps = {
  address?: ListedAddress;
  imageHeight?: number;
  width?: number;
  style?: StyleProp<ViewStyle>;
  isFavorite?: boolean;
  onPress?: (addressID: string) => void;
  onToggleFavorite?: (addressID: string) => void;
};

/** A home that is not for sale. */
export function AddressListCard({
  address,
  imageHeight = 185,
  width,
  style,
  isFavorite = false,
  onPress,
  onToggleFavorite,
}: AddressListCardProps) {
  if (!address) return null;
  const { addressID } = address;
  const road = formatAddressNoCity(address);
  const town = [address.zip?.zipCode ?? address.zipCode, address.cityName].filter(Boolean).join(' ');
  const facts = factsOf(address);
  const saveLabel = favoriteLabel(road, isFavorite);
  const toggleFavorite = onToggleFavorite && (() => onToggleFavorite(addressID));
  return (
    <CardArea
      aria-label={[road, town, ...facts, NOT_FOR_SALE].filter(Boolean).join(', ')}
      actions={{ [saveLabel]: toggleFavorite }}
      style={[style, !!width && { width }]}
      onPress={onPress && (() => onPress(addressID))}
    >
      <View>
        <LastingPicture source={soldPicture} alt="" style={[styles.picture, { height: imageHeight }]} />
        <Text style={styles.label}>{NOT_FOR_SALE}</Text>
      </View>
      <View style={styles.body}>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.road}>
            {road}
          </Text>
          <Text numberOfLines={1} style={styles.town}>
            {town}
          </Text>
          <Text numberOfLines={2} style={styles.facts}>
            {facts.join(' · ')}
          </Text>
        </View>
        {toggleFavorite && (
          <PressArea aria-label={saveLabel} reach={12} onPress={toggleFavorite}>
            <Icon
              name={isFavorite ? 'HeartFilled' : 'Heart'}
              size="custom"
              style={[styles.heart, isFavorite && styles.favorite]}
            />
          </PressArea>
        )}
      </View>
    </CardArea>
  );
}

export default AddressListCard;

const NOT_FOR_SALE = 'Ikke til salg';

function factsOf({ addressType, registrations }: ListedAddress) {
  const { date, amount, area } = registrations?.[0] ?? {};
  return [
    formatAddressType(addressType),
    amount ? `${formatNumber(amount)} kr.` : '',
    // Lists of sold homes are in the order of these days.
    date ? formatDate(date, 'd MMM yyyy') : '',
    area ? `Aktuel M²: ${area}` : '',
  ].filter(Boolean);
}

const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: CORNERS.medium },
  label: {
    ...TYPE.small,
    position: 'absolute',
    top: SPACING.xs,
    left: SPACING.xs,
    paddingHorizontal: SPACING.xs,
    borderRadius: CORNERS.small,
    overflow: 'hidden',
    color: COLORS.white,
    backgroundColor: COLORS.red.r700,
  },
  body: { flexDirection: 'row', justifyContent: 'space-between', gap: SPACING.sm, paddingTop: SPACING.xs },
  texts: { flex: 1, gap: SPACING.xxs },
  road: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  town: { ...TYPE.small, color: COLORS.content.primary },
  facts: { ...TYPE.small, color: COLORS.content.secondary },
  heart: { width: 20, height: 20, color: COLORS.content.tertiary },
  favorite: { color: COLORS.red.primary },
});
