import type { PlacedGroup } from '@/foundation/mobile-utils/map-region';
import type { MapHandle, Region } from '@/platform/map/map-view.types';
import { createCloseUp } from './close-up';

const TOWN = { latitude: 55.4, longitude: 10.4, latitudeDelta: 0.1, longitudeDelta: 0.1 };
const ELSEWHERE = { ...TOWN, latitude: 56 };

it('leads back to where people were, by way of several pins, but not from where they have gone since', async () => {
  const map = followMap();
  const closeUp = createCloseUp({ current: map });
  await closeUp.goNear(pinAt(55.41));
  expect(map.region.latitudeDelta).toBeLessThan(TOWN.latitudeDelta);
  await closeUp.goNear(pinAt(55.4101));
  await closeUp.goBack();
  expect(map.region.latitude).toBeCloseTo(TOWN.latitude);
  expect(map.region.latitudeDelta).toBeCloseTo(TOWN.latitudeDelta);

  await closeUp.goNear(pinAt(55.41));
  map.region = ELSEWHERE;
  await closeUp.goBack();
  expect(map.region).toEqual(ELSEWHERE);
  await closeUp.goNear(pinAt(55.4101));
  await closeUp.goBack();
  expect(map.region.latitude).toBeCloseTo(ELSEWHERE.latitude);
});

const pinAt = (lat: number): PlacedGroup => [{ coordinates: { lat, lon: 10.41 } }];

function followMap(): MapHandle & { region: Region } {
  return {
    region: TOWN,
    async getMapBoundaries() {
      const { latitude, longitude, latitudeDelta, longitudeDelta } = this.region;
      const corner = (side: number) => ({
        latitude: latitude + (side * latitudeDelta) / 2,
        longitude: longitude + (side * longitudeDelta) / 2,
      });
      return { northEast: corner(1), southWest: corner(-1) };
    },
    animateToRegion(region) {
      this.region = region;
    },
  };
}
