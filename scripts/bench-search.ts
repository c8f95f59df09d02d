import type { AddressInfo } from 'node:net';
import { createServer } from '../sample-backend/server';

/** How soon the sample backend is up, and how long its searches over all homes take, answer included. */
const ROUNDS = 60;
const SEARCHES = [
  '/search/list/cases?per_page=50',
  '/search/list/cases?priceMin=1500000&priceMax=4000000&areaMin=90&sortBy=price&sortAscending=false',
  '/search/list/cases?provinces=Fyn&provinces=Bornholm&addressTypes=villa,condo&filterPriceDrop=true',
  '/search/map/cases?bbox=9.9,56.0,10.4,56.3',
  '/search/map/cases?bbox=10.1,56.1,10.2,56.2',
  '/search/list/addresses?sold=true&radius=1000|12.55,55.69&sortBy=distance&sortByDistanceCenter=12.55&sortByDistanceCenter=55.69',
  '/search/locations/cases?text=vester',
];

async function main() {
  const start = performance.now();
  const server = await createServer({ port: 0 });
  console.log(`Up after ${Math.round(performance.now() - start)} ms`);

  const { port } = server.server.address() as AddressInfo;
  for (const search of SEARCHES) {
    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      const begin = performance.now();
      await (await fetch(`http://127.0.0.1:${port}${search}`)).arrayBuffer();
      times.push(performance.now() - begin);
    }
    const [first = 0] = times;
    const median = times.sort((one, other) => one - other)[ROUNDS / 2] ?? Number.NaN;
    console.log(
      `${median.toFixed(1).padStart(6)} ms at the median, ${first.toFixed(1)} ms at first: ${search}`,
    );
  }
  await server.close();
}

main();
