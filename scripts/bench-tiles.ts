import { createServer } from '../sample-backend/server';
import { measureRequests, printHeading } from './measure-requests';

/** How long the sample backend draws at the tiles of a map, none of them twice. */
const COPENHAGEN = { longitude: 12.56, latitude: 55.68 };
const ZOOMS = [7, 9, 11, 13, 15, 17];
const ACROSS = 4;
const GOAL_MS = 30;

const LAYERS: Record<string, (zoom: number, x: number, y: number) => string> = {
  'base map': (zoom, x, y) => `/map/${zoom}/${x}/${y}.jpg`,
  'homes for sale': (zoom, x, y) => `/tile?c=1&z=${zoom}&tileX=${x}&tileY=${y}`,
  'villas to 5 million': (zoom, x, y) =>
    `/tile?c=1&z=${zoom}&tileX=${x}&tileY=${y}&addressTypes=villa&priceMax=5000000`,
  'sold homes': (zoom, x, y) => `/addresses/tile?c=1&z=${zoom}&tileX=${x}&tileY=${y}`,
  rentals: (zoom, x, y) => `/rentals/tile?c=1&z=${zoom}&tileX=${x}&tileY=${y}`,
};

async function main() {
  const server = await createServer({ port: 0, host: '127.0.0.1' });
  printHeading();
  for (const [name, pathOf] of Object.entries(LAYERS)) {
    const paths = ZOOMS.flatMap((zoom) => tilesAround(zoom).map(([x, y]) => pathOf(zoom, x, y)));
    await measureRequests(server.listeningOrigin, name, GOAL_MS, paths);
  }
  await server.close();
}

function tilesAround(zoom: number) {
  const tiles = 2 ** zoom;
  const latitude = (COPENHAGEN.latitude * Math.PI) / 180;
  const x = Math.floor(((COPENHAGEN.longitude + 180) / 360) * tiles);
  const y = Math.floor(((1 - Math.asinh(Math.tan(latitude)) / Math.PI) / 2) * tiles);
  return Array.from({ length: ACROSS * ACROSS }, (_, tile): [number, number] => [
    x + (tile % ACROSS) - 2,
    y + Math.floor(tile / ACROSS) - 2,
  ]);
}

main();
