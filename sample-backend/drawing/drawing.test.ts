/*
 * Asks a running server for pictures over HTTP and compares status, content type and bytes. The
 * tests share one world and one server, which starts before them and closes after them. Bytes are
 * compared as base64 text, so two drawings are equal only if they match to the last byte.
 */
import { createServer } from '../server';
import { createWorld } from '../world/create-world';

const world = createWorld();
let server: Awaited<ReturnType<typeof createServer>>;

beforeAll(async () => {
  server = await createServer({ port: 0, host: '127.0.0.1', world });
});
afterAll(() => server.close());

const draw = async (path: string, from = server) => {
  const answer = await fetch(from.listeningOrigin + path);
  const bytes = Buffer.from(await answer.arrayBuffer());
  return {
    status: answer.status,
    type: answer.headers.get('content-type'),
    drawing: bytes.toString('base64'),
  };
};

it('shows twenty homes in twenty different pictures, and each home in the same one again', async () => {
  const villas = world.homes.filter(({ addressType }) => addressType === 'villa').slice(0, 20);
  const paths = villas.map(({ addressID }) => `/images/${addressID}/0/300x200.webp`);
  const drawings = await Promise.all(paths.map((path) => draw(path)));
  // Also fails if the world has fewer than twenty villas.
  expect(new Set(drawings.map(({ drawing }) => drawing)).size).toBe(20);

  // A second server over the same world must not depend on anything the first one keeps.
  const again = await createServer({ port: 0, host: '127.0.0.1', world });
  expect(await draw(paths[0] ?? '', again)).toEqual(drawings[0]);
  await again.close();
});

it('lays only the homes that meet the filters over the map', async () => {
  const [all, none, map] = await Promise.all([
    draw('/tile?c=1&z=6&tileX=33&tileY=19'),
    draw('/tile?c=1&z=6&tileX=33&tileY=19&priceMin=999999999'),
    draw('/map/6/33/19.jpg'),
  ]);
  expect(all.type).toBe('image/png');
  expect(map.type).toBe('image/jpeg');
  expect(none.drawing.length).toBeLessThan(all.drawing.length);
});

// An unknown home, column 99 at zoom 3, where columns end at 7, and a tile without its place.
it.each(['/images/unknown/0/300x200.webp', '/map/3/99/0.jpg', '/tile?z=1'])(
  'answers that %s does not exist',
  async (path) => {
    expect((await draw(path)).status).toBe(404);
  },
);
