import type { FastifyInstance } from 'fastify';
import { municipalityRecord } from '../records/address-record';
import { schoolsOf } from '../records/schools';
import { boxOfPlaces } from '../search/box-of-places';
import { CUSTOM_AREAS } from '../world/custom-areas';
import type { World } from '../world/world';
import { serveOperation } from './serve-operation';

export function registerAreaRoutes(server: FastifyInstance, world: World) {
  serveOperation(server, 'aggregateBbox', ({ query }) => boxOfPlaces(world, query));
  serveOperation(server, 'getMunicipalityInstitutions', ({ path }) => {
    const municipality = world.municipalities.find(({ code }) => code === Number(path('municipalityCode')));
    return municipality && schoolsOf(municipality, world);
  });
  serveOperation(server, 'municipalities', () => ({
    municipalities: world.municipalities.map(municipalityRecord),
  }));
  serveOperation(server, 'getAllCustomAreas', () => ({
    customAreas: CUSTOM_AREAS.map(({ customAreaID, name }) => ({ customAreaID, name })),
  }));
}
