/*
 * Decides which places get a road between them and gives each road two ends and a bend on the unit
 * map. Small roads and motorways come from the same search for nearest neighbours, run over
 * different places with different limits. Small roads come first in the result, motorways after
 * them.
 */
import { isOnLand } from '../world/land';
import type { City } from '../world/world';
import { type Position, toUnitPoint, type UnitPoint } from './mercator';

export type Highway = { from: UnitPoint; bend: UnitPoint; to: UnitPoint; isMotorway: boolean };

const CITY = 14_000;
/** Whatever lies this near to a larger city is a part of it to the motorways. */
const SUBURB_DEGREES = 0.16;
const STEPS = 12;

/** Motorways join the cities, smaller roads each town with its nearest neighbours. */
export function planHighways(towns: readonly City[], cities: readonly City[]): Highway[] {
  const largeCities = cities.filter(
    (city) =>
      city.population > CITY &&
      !cities.some(
        (other) => other.population > city.population && distanceBetween(city, other) < SUBURB_DEGREES,
      ),
  );
  return [
    ...joinNeighbours(towns, { neighbours: 2, longest: 0.5, isMotorway: false }),
    ...joinNeighbours(largeCities, { neighbours: 3, longest: 1, isMotorway: true }),
  ];
}

type Network = { neighbours: number; longest: number; isMotorway: boolean };

function joinNeighbours(towns: readonly City[], { neighbours, longest, isMotorway }: Network): Highway[] {
  const highways = new Map<string, Highway>();
  for (const town of towns) {
    // The nearest are chosen before the look at the water, so a neighbour across a strait still
    // uses up one of the places.
    const nearest = towns
      .filter((other) => other !== town && distanceBetween(town, other) < longest)
      .sort((one, other) => distanceBetween(town, one) - distanceBetween(town, other))
      .slice(0, neighbours);
    for (const other of nearest) {
      // Sorted names give both directions the same key, so a pair that choose each other get one
      // road.
      const key = [town.name, other.name].sort().join('–');
      if (highways.has(key) || !isDrivable(town, other)) continue;
      highways.set(key, {
        from: toUnitPoint([town.longitude, town.latitude]),
        bend: toUnitPoint(bendBetween(town, other)),
        to: toUnitPoint([other.longitude, other.latitude]),
        isMotorway,
      });
    }
  }
  return [...highways.values()];
}

function distanceBetween(one: City, other: City) {
  // In degrees of latitude: around 56° north, a degree of longitude is only about 0.56 as long.
  return Math.hypot((one.longitude - other.longitude) * 0.56, one.latitude - other.latitude);
}

function bendBetween(one: City, other: City): Position {
  // Between -0.1 and 0.1, fixed by the names: two names of six letters give 120 % 9 = 3, and 3 /
  // 40 - 0.1 = -0.025. The bend moves at right angles to the straight line, where 1.8 is about 1 /
  // 0.56.
  const sway = ((one.name.length * 7 + other.name.length * 13) % 9) / 40 - 0.1;
  return [
    (one.longitude + other.longitude) / 2 + (one.latitude - other.latitude) * sway * 1.8,
    (one.latitude + other.latitude) / 2 - (one.longitude - other.longitude) * sway * 0.56,
  ];
}

function isDrivable(one: City, other: City) {
  let wet = 0;
  // Looks at eleven points between the towns and leaves out the towns themselves. Two wet ones
  // pass as a bridge would, a third rules the road out.
  for (let step = 1; step < STEPS; step++) {
    const share = step / STEPS;
    const position: Position = [
      one.longitude + (other.longitude - one.longitude) * share,
      one.latitude + (other.latitude - one.latitude) * share,
    ];
    if (!isOnLand(position)) wet += 1;
  }
  return wet <= 2;
}
