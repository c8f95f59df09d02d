import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import fastify, { type FastifyInstance } from 'fastify';
import { type AccountSideOptions, registerAccountSide } from './account/register-account-side';
import { registerDrawingRoutes } from './drawing/register-drawing-routes';
import { registerHomeRoutes } from './homes/register-home-routes';
import { admitVisitors } from './visitors';
import { createWorld } from './world/create-world';
import type { World } from './world/world';

export type ServerOptions = AccountSideOptions & {
  /** 0 takes any free port. */
  port: number;
  /** All addresses unless told otherwise: a simulator on this machine may use that of the network. */
  host?: string;
  /** Lets in phones on the same network. */
  isOpenToNetwork?: boolean;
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
  isOpenToNetwork = false,
  world = createWorld(),
  ...accountSide
}: ServerOptions) {
  const server = fastify({ forceCloseConnections: true, routerOptions: { maxParamLength: 500 } });
  admitVisitors(server, isOpenToNetwork);
  registerAccountSide(server, world, accountSide);
  // After the rules of tests, which read the answers.
  compressAnswers(server);
  for (const register of GROUPS) server.register(async (group) => register(group, world));
  await server.listen({ port, host });
  return server;
}

const compress = promisify(gzip);
/** Less isn't worth the work. */
const WORTH_COMPRESSING = 10_000;

/** As a real backend does, so that a slow line shows how fast the app would be. */
function compressAnswers(server: FastifyInstance) {
  server.addHook<unknown>('onSend', async ({ headers }, reply, payload) => {
    const isJson = String(reply.getHeader('Content-Type')).startsWith('application/json');
    if (!isJson || !(typeof payload === 'string' || Buffer.isBuffer(payload))) return payload;
    const isWorthIt = payload.length > WORTH_COMPRESSING;
    if (!isWorthIt || reply.hasHeader('Content-Encoding') || !headers['accept-encoding']?.includes('gzip')) {
      return payload;
    }
    reply.header('Content-Encoding', 'gzip').removeHeader('Content-Length');
    return compress(payload, { level: 1 });
  });
}
