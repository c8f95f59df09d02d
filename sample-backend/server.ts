import fastify, { type FastifyInstance } from 'fastify';
import { type AccountSideOptions, registerAccountSide } from './account/register-account-side';
import { registerDrawingRoutes } from './drawing/register-drawing-routes';
import { registerHomeRoutes } from './homes/register-home-routes';
import { createWorld } from './world/create-world';
import type { World } from './world/world';

export type ServerOptions = AccountSideOptions & {
  /** 0 takes any free port. */
  port: number;
  /** All addresses unless told otherwise, so that a phone on the same network reaches it. */
  host?: string;
  world?: World;
};

/** One line per group of operations. Each is a plugin of its own, so that its parsers and hooks stay with it. */
const GROUPS: ((server: FastifyInstance, world: World) => void | Promise<void>)[] = [
  registerHomeRoutes,
  registerDrawingRoutes,
];

/** A started server. `close()` stops it. */
export async function createServer({
  port,
  host = '0.0.0.0',
  world = createWorld(),
  ...accountSide
}: ServerOptions) {
  const server = fastify({ forceCloseConnections: true, routerOptions: { maxParamLength: 500 } });
  allowBrowsers(server);
  registerAccountSide(server, world, accountSide);
  for (const register of GROUPS) server.register(async (group) => register(group, world));
  await server.listen({ port, host });
  return server;
}

function allowBrowsers(server: FastifyInstance) {
  server.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', request.headers.origin ?? '*');
    reply.header('Vary', 'Origin');
    if (request.method !== 'OPTIONS') return;
    return reply
      .header('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE')
      .header('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*')
      .header('Access-Control-Max-Age', '600')
      .code(204)
      .send();
  });
}
