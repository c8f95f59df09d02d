/*
 * Answers requests for pictures, plans, logos and map tiles. Routes that take parameters check
 * them first and answer 404 when they fit nothing. Only then do they call send, which looks the
 * url up in one shared memory and runs the draw callback when nothing is held. Because the checks
 * come before send, no refusal ends up in that memory.
 */
import type { FastifyInstance, FastifyReply } from 'fastify';
import { caseImageSizes } from '@/domain/shared-constants/image-sizes';
import { BANKS } from '../records/banks';
import { CHAIN_LOGO_SIZE } from '../records/image-links';
import { findHomes } from '../search/search-homes';
import { type RawQuery, readQuery } from '../search/search-query';
import type { Home, HomeStatus, World } from '../world/world';
import type { Direction } from './from-above';
import { drawHomeDots } from './home-dots';
import { drawAerial, drawPhoto, drawPlan, type Sight } from './home-picture';
import { drawBankLogo, drawChainLogo } from './logo';
import { AERIAL_COLORS, MAP_COLORS } from './map-colors';
import { createMapPainter, type MapPainter } from './map-tile';
import { createMemory } from './memory';

const AERIAL_SIZE = { width: 600, height: 400 };
/**
 * Typed as plain strings so that isDirection can test any text, while satisfies still checks the
 * entries. It does not notice a Direction that is absent here.
 */
const DIRECTIONS: readonly string[] = ['n', 'e', 's', 'w', 't'] satisfies Direction[];

/** Photos, plans, logos and maps, all drawn on request and then kept for a while. */
export function registerDrawingRoutes(server: FastifyInstance, world: World) {
  // The url is the key, query included, and the three groups use different paths, so one memory
  // serves them all without mixing up drawings.
  const drawings = createMemory<Buffer>(3000);
  const send = async (reply: FastifyReply, type: string, key: string, draw: () => Promise<Buffer>) =>
    reply
      .type(type)
      .header('Cache-Control', 'public, max-age=86400')
      .send(await drawings.get(key, draw));

  registerPictures(server, world, send);
  registerMap(server, world, send);
  registerHomeTiles(server, world, send);
}

type Send = (
  reply: FastifyReply,
  type: string,
  key: string,
  draw: () => Promise<Buffer>,
) => Promise<FastifyReply>;

function registerPictures(server: FastifyInstance, world: World, send: Send) {
  server.get<{ Params: { addressID: string; picture: string; file: string } }>(
    '/images/:addressID/:picture/:file',
    async ({ params: { addressID, picture, file }, url }, reply) => {
      const home = world.homeByAddressID(addressID);
      const size = caseImageSizes.find(({ width, height }) => file === `${width}x${height}.webp`);
      if (!home || !size) return notFound(reply);
      if (picture === 'floor-plan') return send(reply, 'image/webp', url, () => drawPlan(addressID, size));
      const index = Number(picture);
      if (!Number.isInteger(index) || index < 0 || index > 99) return notFound(reply);
      return send(reply, 'image/webp', url, () => drawPhoto(sightOf(home), index, size));
    },
  );

  server.get<{ Params: { branchID: string } }>(
    '/images/realtors/:branchID/:file',
    async ({ params, url }, reply) => {
      const chain = world.realtors.find((office) => office.chain.branchID === params.branchID)?.chain;
      if (!chain) return notFound(reply);
      return send(reply, 'image/webp', url, () => drawChainLogo(chain.name, CHAIN_LOGO_SIZE));
    },
  );

  server.get<{ Params: { file: string } }>('/images/logos/:file', async ({ params, url }, reply) => {
    const bank = BANKS.find(({ logo }) => logo === params.file);
    if (!bank) return notFound(reply);
    return send(reply, 'image/webp', url, () => drawBankLogo(bank.name));
  });

  server.get('/images/placeholders/case.jpeg', async ({ url }, reply) =>
    send(reply, 'image/webp', url, () => drawPhoto(PLACEHOLDER, 0, { width: 600, height: 400 })),
  );

  // The records that stories and tests are made of name these.
  server.get<{ Params: { file: string } }>('/images/fixtures/:file', async ({ params, url }, reply) => {
    // The last hexadecimal digit before the dot picks the size, all before it the picture:
    // 1a2.jpeg gives name 1a and size 2. Then 1a is 26, and 26 % 6 is picture 2. A last digit from
    // a to f is no decimal number, so the size falls back to 600 by 400.
    const [, name, sizeIndex, kind] = params.file.match(/^([0-9a-f]+)([0-9a-f])\.(jpeg|gif)$/) ?? [];
    if (!name) return notFound(reply);
    if (kind === 'gif') {
      return send(reply, 'image/webp', url, () => drawChainLogo('Hus & Have', CHAIN_LOGO_SIZE));
    }
    const index = Number.parseInt(name, 16) % 6;
    const size = caseImageSizes[Number(sizeIndex)] ?? { width: 600, height: 400 };
    return send(reply, 'image/webp', url, () => drawPhoto(FIXTURE, index, size));
  });

  for (const path of ['/address/:id/oblique', '/cases/:id/oblique']) {
    server.get<{ Params: { id: string }; Querystring: { direction?: string } }>(
      path,
      async ({ params: { id }, query: { direction = 't' }, url }, reply) => {
        // An id may belong to an address or a case, and the address is tried first. With neither,
        // only the id of FIXTURE passes the check below.
        const home = world.homeByAddressID(id) ?? world.homeByCaseID(id);
        const sight = home ? sightOf(home) : FIXTURE;
        const isKnown = home || id === FIXTURE.homeID;
        if (!isKnown || !isDirection(direction)) return notFound(reply);
        return send(reply, 'image/webp', url, () => drawAerial(sight, direction, AERIAL_SIZE));
      },
    );
  }
}

const PLACEHOLDER: Sight = { homeID: 'placeholder', houseID: 'placeholder', type: 'villa' };
const FIXTURE: Sight = { homeID: 'fixture', houseID: 'fixture', type: 'villa' };

/**
 * Homes with a floor share the houseID of their building: all flats at number 5 on the road with
 * index 12 get 12/5. The test is for undefined, so a floor of 0 counts as a floor.
 */
function sightOf({ addressID, addressType, floor, road, houseNumber }: Home): Sight {
  const houseID = floor === undefined ? addressID : `${road.index}/${houseNumber}`;
  return { homeID: addressID, houseID, type: addressType };
}

function isDirection(text: string): text is Direction {
  return DIRECTIONS.includes(text);
}

function registerMap(server: FastifyInstance, world: World, send: Send) {
  for (const [path, colors] of MAPS) {
    server.get<{ Params: { zoom: string; x: string; file: string } }>(
      path,
      async ({ params, url }, reply) => {
        // parseInt stops at the first character that is no digit, so 343.jpg becomes 343. Text
        // without leading digits becomes NaN and fails isTile.
        const tile = { zoom: Number(params.zoom), x: Number(params.x), y: Number.parseInt(params.file, 10) };
        if (!isTile(tile)) return notFound(reply);
        return send(reply, 'image/jpeg', url, () => painterOf(world).drawTile(tile, colors));
      },
    );
  }
}

/** Shared by the backends of one world: surveying the land takes a second. */
const painters = new WeakMap<World, MapPainter>();

function painterOf(world: World) {
  // Nothing here waits, so two first requests cannot both survey the same world. The weak key lets
  // a painter go once its world is no longer used.
  const painter = painters.get(world) ?? createMapPainter(world);
  painters.set(world, painter);
  return painter;
}

const MAPS = [
  ['/map/:zoom/:x/:file', MAP_COLORS],
  ['/map/aerial/:zoom/:x/:file', AERIAL_COLORS],
] as const;

function registerHomeTiles(server: FastifyInstance, world: World, send: Send) {
  // Holds up to 60 lists of homes. The path is part of the key, since equal filters find other
  // homes under another status. Tiles asked for at once wait for the same search.
  const found = createMemory<readonly Home[]>(60);
  for (const [path, status, color] of HOME_TILES) {
    server.get<{ Querystring: RawQuery }>(path, async ({ query, url }, reply) => {
      // These four are taken out so that they enter neither the search nor the key for found;
      // otherwise each tile would start its own search.
      const { z, tileX, tileY, c: _c, ...filters } = query;
      const tile = { zoom: Number(z), x: Number(tileX), y: Number(tileY) };
      if (!isTile(tile)) return notFound(reply);
      return send(reply, 'image/png', url, async () => {
        // All tiles of a map ask for the same homes.
        const homes = await found.get(path + JSON.stringify(filters), async () =>
          findHomes(world, status, readQuery(filters)),
        );
        return drawHomeDots(homes, tile, color);
      });
    });
  }
}

const HOME_TILES: readonly (readonly [path: string, status: HomeStatus, color: string])[] = [
  ['/tile', 'forSale', '#e40920'],
  ['/rentals/tile', 'toRent', '#1f6f8b'],
  ['/addresses/tile', 'sold', '#060d42'],
];

/**
 * At zoom 2 the map is four tiles wide and high, so x and y run from 0 to 3. A missing parameter
 * has become NaN and fails the whole-number test.
 */
function isTile({ zoom, x, y }: { zoom: number; x: number; y: number }) {
  const isWhole = [zoom, x, y].every((value) => Number.isInteger(value) && value >= 0);
  return isWhole && zoom <= 20 && x < 2 ** zoom && y < 2 ** zoom;
}

function notFound(reply: FastifyReply) {
  return reply.code(404).send({ message: 'Not found' });
}
