import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import type { MapHandle, Region } from '@/platform/map/map-view.types';

export const TOWN = { latitude: 55.4, longitude: 10.4, latitudeDelta: 0.1, longitudeDelta: 0.1 };

export const pinAt = (lat: number) =>
  [{ id: `${lat}`, coordinates: { lat, lon: 10.41 } }] as unknown as PinGroup;

/** A map that shows the town, or where it was sent. */
export function followMap(): MapHandle & { region: Region } {
  return {
    region: TOWN,
    async getMapBoundaries() {
      // Phones look once the app has gone on.
      await Promise.resolve();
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
