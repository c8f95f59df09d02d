import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import { COLORS } from '@/ui-assets/colors';
import { MapLayerPins } from './map-layer-pins';

const group = (...homes: object[]) =>
  homes.map((home, position) => ({
    id: `home-${position}`,
    coordinates: { lat: 55, lon: 12 },
    addressType: 'condo',
    ...home,
  })) as unknown as PinGroup;

it.each([
  ['the price', undefined, { priceCash: 2_500_000, monthlyExpense: 9000 }, '2,5 mio.'],
  ['the rent', 'rent', { priceCash: 30_000, monthlyExpense: 9000 }, '9.000 kr.'],
  ['the rent among saved homes', undefined, { distinction: 'rental', monthlyExpense: 9000 }, '9.000 kr.'],
  ['what a home was sold for', 'sold', { lastRegistrationPrice: 750_000 }, '750 tkr.'],
  ['the price of 0', 'on_market', { priceCash: 0, lastRegistrationPrice: 750_000 }, '0 kr.'],
  ['the last price for lack of a rent', 'rent', { lastRegistrationPrice: 750_000 }, '750 tkr.'],
] as const)('shows %s', (_, scope, home, text) => {
  render(<MapLayerPins pins={[group(home)]} scope={scope} onPinPress={jest.fn()} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

it('hands over all homes of a pin and names it for those who can not see it', () => {
  const pins = [group({ address: { roadName: 'Skolevej', houseNumber: '12' } }, {}, {})];
  const onPinPress = jest.fn();
  render(<MapLayerPins pins={pins} onPinPress={onPinPress} />);
  fireEvent.press(screen.getByRole('button', { name: '3 boliger, Skolevej 12' }));
  expect(onPinPress).toHaveBeenCalledWith(pins[0]);
});

// Phones show a picture of each pin. A changed one needs a new marker; any other one would blink.
it('takes new markers for the pins that look different, and for no others', () => {
  const pins = (last: PinGroup) => [group({ id: 'first' }), group({ id: 'chosen' }), last];
  const markers = () => screen.getAllByRole('button');
  const threeHomes = pins(group({ id: 'last' }, {}, {}));
  render(<MapLayerPins pins={threeHomes} onPinPress={jest.fn()} />);
  const before = markers();
  const isKept = () => markers().map((marker, position) => marker === before[position]);

  screen.rerender(<MapLayerPins pins={threeHomes} activePinId="chosen" onPinPress={jest.fn()} />);
  expect(isKept()).toEqual([true, false, true]);
  screen.rerender(<MapLayerPins pins={pins(group({ id: 'last' }, {}))} onPinPress={jest.fn()} />);
  expect(isKept()).toEqual([true, false, false]);
});

it.each([
  ['home-0', COLORS.white],
  ['home-1', COLORS.content.primary],
])('darkens the pin whose first home is chosen (%s)', (activePinId, color) => {
  render(<MapLayerPins pins={[group({}, {})]} activePinId={activePinId} onPinPress={jest.fn()} />);
  expect(screen.getByText('2 boliger')).toHaveStyle({ color });
});
