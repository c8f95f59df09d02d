/*
 * Looks up realtor offices by ID, chain or place and counts them and their homes. Each request
 * searches the lists in `world` directly, so there is no index to keep up to date.
 */
import type { FastifyInstance } from 'fastify';
import { realtorRecord } from '../records/realtor-record';
import { placeKey } from '../search/find-places';
import type { World } from '../world/world';
import { serveOperation } from './serve-operation';

export function registerRealtorRoutes(server: FastifyInstance, world: World) {
  const findOffice = (id: string) => world.realtors.find(({ realtorID }) => realtorID === id);

  serveOperation(server, 'realtorsRealtorID', ({ path, origin }) => {
    const office = findOffice(path('realtorID'));
    return office && realtorRecord(office, origin);
  });
  // The count is a bare number. An unknown office gets 0 and not a 404, because `serveOperation`
  // replaces only null and undefined.
  serveOperation(
    server,
    'realtorsCaseCount',
    ({ path }) =>
      world.homes.filter((home) => home.status === 'forSale' && home.realtor.realtorID === path('realtorID'))
        .length,
  );
  serveOperation(server, 'realtorsCount', () => ({ totalCount: world.realtors.length }));
  serveOperation(server, 'getRealtorsByBranch', ({ path, origin }) =>
    world.realtors
      .filter(({ chain }) => chain.name === path('realtorBranchName'))
      .map((office) => realtorRecord(office, origin)),
  );
  serveOperation(server, 'searchRealtors', ({ query, origin }) => {
    const name = placeKey(query.text('locationName') ?? '');
    // An office matches if its municipality, province, city or zip code equals the name in full.
    // Both sides go through `placeKey`, so they are compared in the same form.
    const offices = world.realtors.filter(({ municipality, town }) =>
      [municipality.name, municipality.province, town.city, String(town.zip.code)].some(
        (place) => placeKey(place) === name,
      ),
    );
    return { realtors: offices.map((office) => realtorRecord(office, origin)) };
  });
}
