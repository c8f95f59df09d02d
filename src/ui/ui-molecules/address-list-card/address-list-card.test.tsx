import { fireEvent, render, screen } from '@testing-library/react-native';
import { AddressFactory } from '@/domain/domain-addresses/address-factory';
import { AddressListCard } from './address-list-card';

const address = AddressFactory.build();

it.each([
  [[{ amount: 4_300_000, area: 1210 }, { amount: 1 }], 'Ejerlejlighed · 4.300.000 kr. · Aktuel M²: 1210'],
  [[{ amount: 0, area: 121 }], 'Ejerlejlighed · Aktuel M²: 121'],
  [undefined, 'Ejerlejlighed'],
])('tells what the latest sale %j says', (registrations, facts) => {
  render(<AddressListCard address={{ ...address, addressType: 'condo', registrations }} />);
  expect(screen.getByText(facts)).toBeOnTheScreen();
});

it('tells the postcode also of a home whose record names it only once', () => {
  render(<AddressListCard address={AddressFactory.build({}, { transient: { type: 'offMarket' } })} />);
  expect(screen.getByText('6999 Blåbæk')).toBeOnTheScreen();
});

it('has a heart only where homes can be saved, and opens on a press beside it', () => {
  const [onPress, onToggleFavorite] = [jest.fn(), jest.fn()];
  const { rerender } = render(<AddressListCard address={address} onPress={onPress} />);
  expect(screen.queryByRole('button')).toBeNull();

  rerender(
    <AddressListCard address={address} isFavorite onPress={onPress} onToggleFavorite={onToggleFavorite} />,
  );
  fireEvent.press(screen.getByRole('button', { name: /^Fjern .* fra gemte$/ }));
  expect(onToggleFavorite).toHaveBeenCalledWith(address.addressID);
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Ikke til salg'));
  expect(onPress).toHaveBeenCalledWith(address.addressID);
});
