import { installLocation, LocationError } from '@/platform/location/location';
import { isBoundsOutsideBbox } from './is-bounds-outside-bbox';
import { mapBboxToRegion, mapRegionToBbox } from './map-region';
import { getMyLocation } from './my-location';

it('turns a box into a region of the map, and back into a box of twice the size', () => {
  const region = mapBboxToRegion([8, 54, 16, 58]);
  expect(region).toEqual({ latitude: 56, longitude: 12, latitudeDelta: 4, longitudeDelta: 8 });
  expect(mapRegionToBbox(region)).toEqual([4, 52, 20, 60]);
});

it.each([
  ['north by more than the height', [10, 57.5, 11, 58.5], true],
  ['north by just the height', [10, 57, 11, 58], false],
  ['south', [10, 52, 11, 53.5], true],
  ['east', [12.5, 55, 13, 56], true],
  ['west', [7, 55, 8.5, 56], true],
  ['over a part of it', [10.5, 55.5, 14, 59], false],
] as const)('knows a map that lies %s', (_where, [west, south, east, north], isOutside) => {
  const bounds = {
    northEast: { latitude: north, longitude: east },
    southWest: { latitude: south, longitude: west },
  };
  expect(isBoundsOutsideBbox(bounds, [10, 55, 11, 56])).toBe(isOutside);
});

it('says nothing of where the user is when the device cannot tell', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  installLocation({ getCurrentPosition: () => Promise.reject(new LocationError(3, 'timed out')) });
  expect(await getMyLocation()).toBeUndefined();
  expect(warn).toHaveBeenCalledWith('Error trying to go to my location', 3, 'timed out');
  warn.mockRestore();
});
