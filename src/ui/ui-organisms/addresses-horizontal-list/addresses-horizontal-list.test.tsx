import { fireEvent, render, screen } from '@testing-library/react-native';
import { AddressFactory } from '@/domain/domain-addresses/address-factory';
import { AddressesHorizontalList } from './addresses-horizontal-list';

it('hands on the address whose card or heart was pressed', () => {
  const [saved, other] = [
    AddressFactory.build(undefined, { transient: { type: 'onMarket' } }),
    AddressFactory.build(undefined, { transient: { type: 'rental' } }),
  ];
  const [onToggleFavorite, onAddressPress] = [jest.fn(), jest.fn()];
  render(
    <AddressesHorizontalList
      addresses={[saved, other]}
      isAddressFavorite={(addressID) => addressID === saved.addressID}
      onToggleFavorite={onToggleFavorite}
      onAddressPress={onAddressPress}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: /^Fjern/ }));
  expect(onToggleFavorite).toHaveBeenCalledWith(saved);
  fireEvent.press(screen.getByRole('link', { name: new RegExp(`^${other.roadName}`) }));
  expect(onAddressPress).toHaveBeenCalledWith(other);
});
