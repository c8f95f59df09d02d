import type { Home, World } from './world';

export function createWorld(now = new Date()): World {
  const today = new Date(now);
  today.setHours(0, 0, 0, 0);
  const homes: Home[] = [];
  const byAddressID = new Map(homes.map((home) => [home.addressID, home]));
  const byCaseID = new Map(homes.map((home) => [home.caseID, home]));
  const byPreviewID = new Map(homes.map((home) => [home.previewID, home]));
  return {
    today,
    homes,
    roads: [],
    towns: [],
    municipalities: [],
    realtors: [],
    homeByAddressID: (addressID) => byAddressID.get(addressID),
    homeByCaseID: (caseID) => byCaseID.get(caseID),
    homeByPreviewID: (previewID) => byPreviewID.get(previewID),
  };
}
