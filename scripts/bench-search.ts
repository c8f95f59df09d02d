import { createServer } from '../sample-backend/server';
import { measureRequests, printHeading } from './measure-requests';

/** How soon the sample backend is up, and how long its searches over all homes take, answer included. */
const SEARCHES: readonly (readonly [path: string, goalMs: number])[] = [
  ['/search/list/cases?per_page=24', 10],
  ['/search/list/cases?priceMin=1500000&priceMax=4000000&areaMin=90&sortBy=price&sortAscending=false', 10],
  ['/search/list/cases?provinces=Fyn&provinces=Bornholm&addressTypes=villa,condo&filterPriceDrop=true', 10],
  ['/search/map/cases?bbox=9.9,56.0,10.4,56.3', 20],
  ['/search/map/cases?bbox=10.1,56.1,10.2,56.2', 20],
  [
    '/search/list/addresses?sold=true&radius=1000|12.55,55.69&sortBy=distance&sortByDistanceCenter=12.55&sortByDistanceCenter=55.69',
    10,
  ],
  ['/search/locations/cases?text=vester', 20],
];

async function main() {
  const start = performance.now();
  const server = await createServer({ port: 0, host: '127.0.0.1' });
  console.log(`Up after ${Math.round(performance.now() - start)} ms`);
  printHeading();
  for (const [path, goalMs] of SEARCHES) {
    await measureRequests(server.listeningOrigin, path, goalMs, Array(100).fill(path));
  }
  await server.close();
}

main();
