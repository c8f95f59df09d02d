import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Registration } from '@/api-client/records/address';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { sampleAddresses } from '@/domain/samples/addresses';
import { SoldNearbySection } from './sold-nearby-section';

const NONE = 'Der er ingen solgte boliger i nærheden';

const soldHomes = (count: number, registration: Registration = { date: '2026-03-04', amount: 2_500_000 }) =>
  Array.from({ length: count }, (_, index) =>
    createAddress({
      ...sampleAddresses.onMarket,
      addressID: `home-${index}`,
      roadName: 'Skolevej',
      houseNumber: `${index}`,
      floor: undefined,
      door: undefined,
      registrations: [registration, { date: '2001-01-01', amount: 1 }],
    }),
  );

it.each([
  [3, 3, undefined],
  [4, 3, 4],
  [12, 3, 10],
])('shows of %d sales %d, and unfolded %s', (count, folded, unfolded) => {
  render(<SoldNearbySection addresses={soldHomes(count)} />);
  expect(screen.getAllByText('4 mar. 2026')).toHaveLength(folded);
  const more = screen.queryByRole('button', { name: 'Se flere boliger' });
  expect(more !== null).toBe(unfolded !== undefined);
  if (!more) return;
  fireEvent.press(more);
  expect(screen.getAllByText('2.500.000 kr.')).toHaveLength(unfolded ?? 0);
});

it('opens the home whose address is pressed', () => {
  const onPressAddress = jest.fn();
  render(<SoldNearbySection addresses={soldHomes(2)} onPressAddress={onPressAddress} />);
  fireEvent.press(screen.getByRole('link', { name: 'Skolevej 1' }));
  expect(onPressAddress).toHaveBeenCalledWith('home-1');
});

it('leaves out sales whose newest registration has no date that can be read', () => {
  render(
    <SoldNearbySection addresses={[...soldHomes(1, { amount: 5 }), ...soldHomes(1, { date: 'før' })]} />,
  );
  expect(screen.getByText(NONE)).toBeOnTheScreen();
});

it('claims nothing while it is not known what was sold', () => {
  render(<SoldNearbySection />);
  expect(screen.queryByText(NONE)).toBeNull();
});

it('explains a missing price for each square metre', () => {
  render(<SoldNearbySection addresses={soldHomes(1, { date: '2026-03-04', perAreaPrice: 0 })} />);
  fireEvent.press(screen.getByText('- kr./m²'));
  expect(screen.getByText(/^Kalvora mangler oplysninger/)).toBeOnTheScreen();
});
