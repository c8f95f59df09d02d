import type { BoundingBox } from '@/domain/search/search-filters';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import { createMobileSearchInitialState } from '@/services/mobile-search/mobile-search-state';
import { closerLook } from './closer-look';

const initial = createMobileSearchInitialState();
const seen = { latitude: 55.4, longitude: 10.4, latitudeDelta: 0.4, longitudeDelta: 0.4 };
const home = { id: 'home', coordinates: { lat: 55.4, lon: 10.4 } };
const mapResults = { on_market: [[home]] as unknown as PinGroup[] };
const box: BoundingBox = [10.2, 55.3, 10.6, 55.5];

it.each([
  ['to a home', 10.41, 1, true],
  ['nowhere from where no home is', 10.5, 1, false],
  ['nearer where one of too many homes may be', 10.5, 9000, true],
  ['nowhere from beyond the place of the search', 10.7, 9000, false],
])('leads %s', (_, longitude, hits, isLed) => {
  const found = {
    ...initial,
    mapResults,
    area: { of: initial.filters, box },
    mapTotalHits: { on_market: hits },
  };
  const region = closerLook({ latitude: 55.4, longitude }, seen, found);
  expect(region).toEqual(
    isLed ? { latitude: 55.4, longitude, latitudeDelta: 0.1, longitudeDelta: 0.1 } : undefined,
  );
});
