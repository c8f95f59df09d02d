import type { FastifyInstance } from 'fastify';
import { municipalityRecord } from '../records/address-record';
import { schoolsOf } from '../records/schools';
import { toSlug } from '../records/slug';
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
  serveOperation(server, 'getMunicipalityAdditionalCityNames', ({ path }) =>
    world.towns
      .filter(({ municipality }) => municipality.code === Number(path('municipalityCode')))
      .flatMap(({ place }) => (place ? [{ name: place }] : [])),
  );
  serveOperation(server, 'provinces', () => ({
    provinces: [...new Set(world.municipalities.map(({ province }) => province))].map((name) => ({
      provinceCode: toSlug(name),
      name,
    })),
  }));
  serveOperation(server, 'zipCodes', () => {
    const districts = new Map(world.towns.map(({ zip }) => [zip.code, zip]));
    return {
      zipCodes: [...districts.values()].map(({ code, lastCode, name }) => ({
        zipCode: lastCode ?? code,
        name,
        ...(lastCode && { group: String(code) }),
      })),
    };
  });
  serveOperation(server, 'roadsOfZipCode', ({ path }) => ({
    roads: world.roads
      .filter(({ zipCode }) => zipCode === Number(path('zipCode')))
      .map(({ name }) => ({ name })),
  }));
  serveOperation(server, 'municipalities', () => ({
    municipalities: world.municipalities.map(municipalityRecord),
  }));
  serveOperation(server, 'getAllCustomAreas', () => ({
    customAreas: CUSTOM_AREAS.map((name) => ({ customAreaID: toSlug(name), name })),
  }));
}
