import { FlatList, StyleSheet, View } from 'react-native';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { useDimensions } from '@/platform/device/use-dimensions';
import { AddressListCard } from '@/ui/ui-molecules/address-list-card/address-list-card';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

type AddressesHorizontalListProps = {
  addresses: readonly AddressModel[];
  /** The share of the window that a card takes. */
  addressCardWidthFactor?: number;
  isAddressFavorite?: (addressID: string) => boolean;
  onToggleFavorite?: (address: AddressModel) => void;
  onAddressPress?: (address: AddressModel) => void;
};

const addressKey = ({ addressID }: AddressModel) => addressID;

/** Homes that are not for sale, side by side. */
export function AddressesHorizontalList({
  addresses,
  addressCardWidthFactor = 0.75,
  isAddressFavorite,
  onToggleFavorite,
  onAddressPress,
}: AddressesHorizontalListProps) {
  const cardWidth = useDimensions('window').width * addressCardWidthFactor;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
      data={addresses}
      keyExtractor={addressKey}
      ItemSeparatorComponent={Gap}
      renderItem={({ item: address }) => (
        <AddressListCard
          address={address}
          width={cardWidth}
          imageHeight={cardWidth / 2}
          isFavorite={isAddressFavorite?.(address.addressID)}
          onToggleFavorite={onToggleFavorite && (() => onToggleFavorite(address))}
          onPress={onAddressPress && (() => onAddressPress(address))}
        />
      )}
    />
  );
}

export default AddressesHorizontalList;

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({
  // In a column a list would take all the height there is.
  list: { flexGrow: 0, backgroundColor: COLORS.white },
  content: { paddingHorizontal: SPACING.lg },
  gap: { width: SPACING.md },
});
