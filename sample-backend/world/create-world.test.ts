/*
 * Checks one world, built for a fixed date when the module loads and shared by the tests, which
 * only read it. They look for homes that stay the same between starts, a spread over the whole
 * country, flats that agree with their building, and believable places on the map.
 */
import { createWorld } from './create-world';
import { isOnLand } from './land';
import type { Home } from './world';

const world = createWorld(new Date('2027-03-01T09:00:00'));

it('has the same homes on every start', () => {
  // Road and realtor are written by name and ID only, so the comparison covers which ones a home
  // has and not everything they hold.
  const write = ({ road, realtor, ...facts }: Home) =>
    JSON.stringify({ ...facts, road: road.name, realtor: realtor.realtorID });
  // Another day of the same year: homes are built from the year alone, and a different year could
  // change when they were built.
  const later = createWorld(new Date('2027-11-20T23:59:00'));
  // A home with no counterpart is compared with itself and passes here; the check of the length
  // catches it.
  const different = later.homes.filter((home, index) => write(home) !== write(world.homes[index] ?? home));
  expect(later.homes).toHaveLength(world.homes.length);
  expect(different).toEqual([]);
});

it('has homes of every kind in every municipality', () => {
  expect(world.homes.length).toBeGreaterThan(20_000);
  for (const status of ['forSale', 'sold', 'toRent', 'comingSoon']) {
    const found = world.homes.filter((home) => home.status === status);
    expect(new Set(found.map(({ road }) => road.town.municipality.code)).size).toBe(98);
  }
});

it('gives the flats of one building one age, energy label and form of ownership', () => {
  const buildings = new Map<string, Set<string>>();
  for (const { road, houseNumber, floor, addressType, yearBuilt, energyLabel } of world.homes) {
    if (floor === undefined) continue;
    const building = `${road.index}/${houseNumber}`;
    const facts = `${addressType} ${yearBuilt} ${energyLabel}`;
    buildings.set(building, (buildings.get(building) ?? new Set()).add(facts));
  }
  expect([...buildings.values()].filter(({ size }) => size > 1)).toEqual([]);
});

it('gives every home an address of its own, beside its road', () => {
  const addresses = world.homes.map(
    ({ road, houseNumber, floor, door }) => `${road.name} ${houseNumber} ${floor} ${door} ${road.zipCode}`,
  );
  expect(new Set(addresses).size).toBe(addresses.length);

  const farFromRoad = world.homes.filter(({ road, longitude, latitude }) => {
    const metresEast = 111_320 * Math.cos((latitude * Math.PI) / 180);
    // Measures to the nearest corner, not to the line itself. A house 15 metres aside and midway
    // between corners 120 metres apart is about 62 metres from both; a boat 70 metres out and 36
    // aside is about 79 from the end of its road.
    const nearest = Math.min(
      ...road.line.map(([x, y]) => Math.hypot((x - longitude) * metresEast, (y - latitude) * 111_320)),
    );
    // The corners of a road lie at most 120 metres apart.
    return nearest > 80;
  });
  expect(farFromRoad).toEqual([]);
});

it('moors every houseboat on the water', () => {
  const boats = world.homes.filter(({ addressType }) => addressType === 'houseboat');
  const ashore = boats.filter(({ longitude, latitude }) => isOnLand([longitude, latitude]));
  // Both facts are checked together, as an empty list of boats would otherwise pass.
  expect([boats.length > 0, ashore]).toEqual([true, []]);
});
