import type { FastifyInstance } from 'fastify';
import { caseRecord, caseSummary, totalsOf } from '../records/case-record';
import { timelineOf } from '../records/home-history';
import { marketSeries } from '../records/market-statistics';
import { findHomes, pageOf } from '../search/search-homes';
import { suggestPlaces } from '../search/suggest-places';
import type { HomeStatus, World } from '../world/world';
import { type OperationCall, serveOperation } from './serve-operation';

const CASES_PER_PAGE = 50;
const RENTALS_PER_PAGE = 20;
/** From so many homes on, the app draws its map from tiles. A tablet lists the first of them beside it. */
const TOO_MANY_FOR_PINS = 500;
const LISTED_BESIDE_TILES = 50;

export function registerCaseRoutes(server: FastifyInstance, world: World) {
  const page = (status: HomeStatus, pageSize: number) => (call: OperationCall) => {
    const homes = findHomes(world, status, call.query);
    const cases = pageOf(homes, call.query, pageSize);
    return { cases: cases.map((home) => caseSummary(home, world, call.origin)), totalHits: homes.length };
  };
  const map =
    (status: HomeStatus) =>
    ({ query, origin }: OperationCall) => {
      const homes = findHomes(world, status, query);
      const shown = homes.length < TOO_MANY_FOR_PINS ? homes : homes.slice(0, LISTED_BESIDE_TILES);
      const photos = shown.length > LISTED_BESIDE_TILES ? 1 : undefined;
      const cases = shown.map((home) => caseSummary(home, world, origin, photos));
      return { cases, totalHits: homes.length };
    };

  serveOperation(server, 'searchCases', page('forSale', CASES_PER_PAGE));
  serveOperation(server, 'searchListCases', page('forSale', CASES_PER_PAGE));
  serveOperation(server, 'searchMapCases', map('forSale'));
  serveOperation(server, 'searchRentals', page('toRent', RENTALS_PER_PAGE));
  serveOperation(server, 'searchListRentals', page('toRent', RENTALS_PER_PAGE));
  serveOperation(server, 'searchMapRentals', map('toRent'));
  serveOperation(server, 'searchCasesByLocations', ({ query }) => suggestPlaces(world, query, 'forSale'));
  serveOperation(server, 'searchRentalsByLocations', ({ query }) => suggestPlaces(world, query, 'toRent'));

  serveOperation(server, 'casesCaseID', ({ path, origin }) => {
    const home = world.homeByCaseID(path('caseID'));
    return home && caseRecord(home, world, origin);
  });
  serveOperation(server, 'casesCaseIDStats', ({ path }) => {
    const home = world.homeByCaseID(path('caseID'));
    return home && totalsOf(home);
  });
  serveOperation(server, 'casesCaseIDTimeline', ({ path }) => {
    const home = world.homeByCaseID(path('caseID'));
    const events = home ? timelineOf(home, world.today) : [];
    return home && { timeline: events.flatMap(({ type, ...event }) => toCaseEvent(type, event)) };
  });
  serveOperation(server, 'casesOpenCount', () => ({
    totalCount: world.homes.filter(({ status }) => status === 'forSale').length,
  }));
  serveOperation(server, 'postCasesStats', ({ body }) =>
    body('casesStatsRequestBodyItem').map((item) => marketSeries(item, world)),
  );
}

/** A case knows its time on the market, not the years of the house. */
function toCaseEvent(type: string, event: object) {
  if (type !== 'open' && type !== 'price_change' && type !== 'closed') return [];
  return [{ type, ...event } as const];
}
