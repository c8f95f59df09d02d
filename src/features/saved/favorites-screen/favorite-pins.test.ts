import { sampleAddresses } from '@/domain/samples/addresses';
import { toFavoritePins } from './favorite-pins';

it('tells what a home was last sold for, and not what it once cost', () => {
  const registrations = [{ amount: 3_000_000 }, { amount: 1_000_000 }];
  const [pin] = toFavoritePins(
    [],
    [{ ...sampleAddresses.offMarket, cases: [], coordinates: { lat: 55, lon: 10 }, registrations }],
  ).flat();
  expect(pin).toMatchObject({ lastRegistrationPrice: 3_000_000 });
});
