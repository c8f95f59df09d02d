import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { AddressListCard } from '@/ui/ui-molecules/address-list-card/address-list-card';
import { CardRow } from '../card-row/card-row';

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
  addressCardWidthFactor,
  isAddressFavorite,
  onToggleFavorite,
  onAddressPress,
}: AddressesHorizontalListProps) {
  return (
    <CardRow
      homes={addresses}
      keyOf={addressKey}
      widthFactor={addressCardWidthFactor}
      renderCard={(address, size) => (
        <AddressListCard
          {...size}
          address={address}
          isFavorite={isAddressFavorite?.(address.addressID)}
          onToggleFavorite={onToggleFavorite && (() => onToggleFavorite(address))}
          onPress={onAddressPress && (() => onAddressPress(address))}
        />
      )}
    />
  );
}

export default AddressesHorizontalList;
