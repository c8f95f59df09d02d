import type { FastifyInstance } from 'fastify';
import { addressSummary } from '../records/address-record';
import { addressWithCases } from '../records/case-record';
import { timelineOf } from '../records/home-history';
import { listingText } from '../records/listing-text';
import { findHomes, pageOf } from '../search/search-homes';
import { suggestPlaces } from '../search/suggest-places';
import type { Home, World } from '../world/world';
import { type OperationCall, serveOperation } from './serve-operation';

const ADDRESSES_PER_PAGE = 20;
const PINS = 90;

export function registerAddressRoutes(server: FastifyInstance, world: World) {
  const page = ({ query }: OperationCall) => {
    const homes = findHomes(world, 'sold', query);
    const addresses = pageOf(homes, query, ADDRESSES_PER_PAGE);
    return { addresses: addresses.map((home) => addressSummary(home, world)), totalHits: homes.length };
  };
  serveOperation(server, 'searchAddresses', page);
  serveOperation(server, 'searchListAddresses', page);
  serveOperation(server, 'searchMapAddresses', ({ query }) => {
    const homes = findHomes(world, 'sold', query);
    const shown = homes.slice(0, query.number('limit') ?? PINS);
    const addresses = shown
      .map((home) => addressSummary(home, world))
      .map((address) => ({ ...address, lastRegistrationPrice: address.registrations?.[0]?.amount }));
    return { addresses, totalHits: homes.length };
  });
  serveOperation(server, 'searchAddressesByLocations', ({ query }) => {
    // Whoever looks for the way to an address names no kind of home, and may mean any.
    const isSoldSearch = query.isTrue('sold') || query.has('addressTypes');
    const { places, addresses, ...groups } = suggestPlaces(world, query, isSoldSearch ? 'sold' : undefined);
    return {
      ...groups,
      additionalCityNames: places,
      addresses: addresses.map(({ name, addressID }) => ({ name, addressID })),
    };
  });

  const addressOf = (home: Home | undefined, origin: string) => home && addressWithCases(home, world, origin);
  serveOperation(server, 'addressesAddressID', ({ path, origin }) =>
    addressOf(world.homeByAddressID(path('addressID')), origin),
  );
  serveOperation(server, 'addressLightCaseID', ({ path, origin }) =>
    addressOf(world.homeByCaseID(path('caseID')), origin),
  );
  serveOperation(server, 'addressGstkvhx', ({ path, origin }) =>
    addressOf(
      world.homes.find((home) => addressKey(home) === path('gstkvhx')),
      origin,
    ),
  );
  serveOperation(server, 'getAddressTimeline', ({ path }) => {
    const home = world.homeByAddressID(path('addressID'));
    return home && timelineOf(home, world.today);
  });
  serveOperation(server, 'addressesAddressIDDescription', ({ path }) => {
    const home = world.homeByAddressID(path('addressID'));
    return home && { description: listingText(home).body };
  });
}

/** Municipality, road, house number, floor and door in fields of a fixed width. */
export function addressKey({ road, houseNumber, floor = '', door = '' }: Home) {
  return [
    String(road.town.municipality.code).padStart(4, '0'),
    String(road.code).padStart(4, '0'),
    houseNumber.padStart(4, '_'),
    floor.padStart(3, '_'),
    door.padStart(4, '_'),
  ].join('');
}
