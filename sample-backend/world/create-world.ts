/*
 * Builds the whole sample world in memory, each step from the results of those before it: towns
 * first, then roads and realtors, then the homes that need all three. Homes depend on the date
 * only through its year. The result also carries three lookups by ID, made once so that finding a
 * home needs no search through the list.
 */
import { buildHomes } from './build-homes';
import { layRoads } from './lay-roads';
import { readTowns } from './read-towns';
import { openOffices } from './realtors';
import type { City, Home, Town, World } from './world';

export function createWorld(now = new Date()): World {
  // A copy, because setHours changes the date in place and would alter the caller's.
  const today = new Date(now);
  today.setHours(0, 0, 0, 0);

  const { municipalities, towns } = readTowns();
  const roads = layRoads(towns);
  const realtors = openOffices(municipalities, towns);
  const homes = buildHomes(towns, roads, realtors, today.getFullYear());

  const byAddressID = indexBy(homes, 'addressID');
  const byCaseID = indexBy(homes, 'caseID');
  const byPreviewID = indexBy(homes, 'previewID');
  return {
    today,
    homes,
    roads,
    towns,
    cities: joinTowns(towns),
    municipalities,
    realtors,
    homeByAddressID: (addressID) => byAddressID.get(addressID.toLowerCase()),
    homeByCaseID: (caseID) => byCaseID.get(caseID.toLowerCase()),
    homeByPreviewID: (previewID) => byPreviewID.get(previewID.toLowerCase()),
  };
}

/** A city stands where its first part does, which is its centre. */
function joinTowns(towns: readonly Town[]): City[] {
  const cities = new Map<string, City>();
  for (const { city, latitude, longitude, population } of towns) {
    // Starts at 0 because the next line adds the population of every part, the first included:
    // parts of 5,000 and 3,000 give 8,000.
    const first = cities.get(city) ?? { name: city, latitude, longitude, population: 0 };
    cities.set(city, { ...first, population: first.population + population });
  }
  return [...cities.values()];
}

function indexBy(homes: readonly Home[], name: 'addressID' | 'caseID' | 'previewID') {
  const index = new Map<string, Home>();
  for (const home of homes) {
    const id = home[name];
    // Homes without this ID are left out, and of two with the same ID the later one wins. Keys are
    // stored as they are while lookups use lower case, so IDs must be created in lower case.
    if (id) index.set(id, home);
  }
  return index;
}
