import type { FastifyInstance } from 'fastify';
import { HttpError } from '../http-error';
import { caseRecord, totalsOf } from '../records/case-record';
import { timelineOf } from '../records/home-history';
import { isMarketQuestion, marketSeries } from '../records/market-statistics';
import { createCasesWriter } from '../records/write-cases';
import { findHomes, pageOf } from '../search/search-homes';
import { suggestPlaces } from '../search/suggest-places';
import type { HomeStatus, World } from '../world/world';
import { type OperationCall, serveOperation, serveWritten } from './serve-operation';

const CASES_PER_PAGE = 50;
const RENTALS_PER_PAGE = 20;
/** From so many homes on, the app draws its map from tiles. A tablet lists the first of them beside it. */
const TOO_MANY_FOR_PINS = 500;
const LISTED_BESIDE_TILES = 50;

export function registerCaseRoutes(server: FastifyInstance, world: World) {
  const write = createCasesWriter(world);
  const page =
    (status: HomeStatus, pageSize: number) =>
    ({ query, origin }: OperationCall) => {
      const homes = findHomes(world, status, query);
      return write(pageOf(homes, query, pageSize), homes.length, origin);
    };
  const map =
    (status: HomeStatus) =>
    ({ query, origin }: OperationCall) => {
      const homes = findHomes(world, status, query);
      const shown = homes.length < TOO_MANY_FOR_PINS ? homes : homes.slice(0, LISTED_BESIDE_TILES);
      return write(shown, homes.length, origin, shown.length > LISTED_BESIDE_TILES ? 1 : undefined);
    };

  serveWritten(server, 'searchCases', page('forSale', CASES_PER_PAGE));
  serveWritten(server, 'searchListCases', page('forSale', CASES_PER_PAGE));
  serveWritten(server, 'searchMapCases', map('forSale'));
  serveWritten(server, 'searchRentals', page('toRent', RENTALS_PER_PAGE));
  serveWritten(server, 'searchListRentals', page('toRent', RENTALS_PER_PAGE));
  serveWritten(server, 'searchMapRentals', map('toRent'));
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
  serveOperation(server, 'postCasesStats', ({ body }) => {
    const items = body('casesStatsRequestBodyItem');
    if (!Array.isArray(items) || !items.every(isMarketQuestion)) {
      throw new HttpError(400, 'A list of statistics is needed');
    }
    return items.map((item) => marketSeries(item, world));
  });
}

/** A case knows its time on the market, not the years of the house. */
function toCaseEvent(type: string, event: object) {
  if (type !== 'open' && type !== 'price_change' && type !== 'closed') return [];
  return [{ type, ...event } as const];
}
