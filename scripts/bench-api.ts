import { Configuration } from '../src/api-client/request/configuration';
import { CasesApi, UsersApi } from '../src/api-client/tags';
import type { HttpClient } from '../src/platform/http/http-client';
import { printFigure } from './print-figure';

/** What a call costs before anything is sent, in microseconds. */
const CALLS = 100_000;
const ROUNDS = 7;

const answer = Promise.resolve({ status: 200, headers: {}, data: undefined });
const httpClient = { request: () => answer } as unknown as HttpClient;
const configuration = new Configuration({
  basePath: 'https://backend.test',
  baseOptions: { headers: { 'X-API-Key': 'key' } },
  accessToken: async () => 'token',
});
const cases = new CasesApi(configuration, undefined, httpClient);
const users = new UsersApi(configuration, undefined, httpClient);

const CALLS_OF_THE_APP: Record<string, () => Promise<unknown>> = {
  'a home by its id': () => cases.casesCaseID({ caseID: '7c1e2f3a-0000-4000-8000-0123456789ab' }),
  'saving a home, with a token': () => users.userFavoriteAddressPut({ addressID: '7c1e2f3a' }),
  'a search with 16 filters': () =>
    cases.searchListCases({
      zipCodes: new Set(['8000', '8200', '8210']),
      roads: ['Søndergade, 8000 Aarhus C'],
      municipalities: [],
      addressTypes: new Set(['villa', 'condo', 'terraced house']),
      energyLabels: ['A', 'B', 'C'],
      priceMin: 1_000_000,
      priceMax: 3_000_000,
      areaMin: 80,
      numberOfRoomsMin: 3,
      filterOpenHouse: true,
      balcony: true,
      polygon: '10.1,56.1|10.2,56.1|10.2,56.2|10.1,56.1',
      sortBy: 'timeOnMarket',
      sortAscending: true,
      perPage: 50,
      page: 1,
    }),
};

async function microsecondsOf(call: () => Promise<unknown>) {
  const start = performance.now();
  for (let count = 0; count < CALLS; count++) await call();
  return ((performance.now() - start) / CALLS) * 1000;
}

async function run() {
  for (const [name, call] of Object.entries(CALLS_OF_THE_APP)) {
    const rounds: number[] = [];
    for (let round = 0; round < ROUNDS; round++) rounds.push(await microsecondsOf(call));
    const median = rounds.sort((one, other) => one - other)[Math.floor(ROUNDS / 2)] ?? Number.NaN;
    printFigure(name, `${median.toFixed(1)} µs`, 'below 100 µs');
  }
}

run();
