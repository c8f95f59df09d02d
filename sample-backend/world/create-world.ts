import { buildHomes } from './build-homes';
import { layRoads } from './lay-roads';
import { readTowns } from './read-towns';
import { openOffices } from './realtors';
import type { Home, World } from './world';

export function createWorld(now = new Date()): World {
  const today = new Date(now);
  today.setHours(0, 0, 0, 0);

  const { municipalities, towns } = readTowns();
  const roads = layRoads(towns);
  const realtors = openOffices(municipalities, towns);
  const homes = buildHomes(towns, roads, realtors, today.getFullYear());

  const byAddressID = new Map(homes.map((home) => [home.addressID, home]));
  const byCaseID = indexBy(homes, 'caseID');
  const byPreviewID = indexBy(homes, 'previewID');
  return {
    today,
    homes,
    roads,
    towns,
    municipalities,
    realtors,
    homeByAddressID: (addressID) => byAddressID.get(addressID.toLowerCase()),
    homeByCaseID: (caseID) => byCaseID.get(caseID.toLowerCase()),
    homeByPreviewID: (previewID) => byPreviewID.get(previewID.toLowerCase()),
  };
}

function indexBy(homes: readonly Home[], id: 'caseID' | 'previewID') {
  return new Map(homes.flatMap((home) => (home[id] ? [[home[id], home]] : [])));
}
