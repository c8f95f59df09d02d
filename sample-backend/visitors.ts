import { hostname, networkInterfaces } from 'node:os';
import type { FastifyInstance } from 'fastify';

/** 10.0.2.2 is what an Android emulator calls the machine that it runs on. */
const THIS_MACHINE = ['localhost', '127.0.0.1', '[::1]', '10.0.2.2'];

/**
 * Lets in the app and whoever works on this machine. The server knows passwords and does what tests tell it, which is
 * no business of other machines, nor of other web sites that are open in the same browser.
 */
export function admitVisitors(server: FastifyInstance, isOpenToNetwork: boolean) {
  server.server.on('connection', (socket) => {
    if (!isOpenToNetwork && !isFromThisMachine(socket.remoteAddress)) socket.destroy();
  });

  server.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers;
    // A strange name that leads here was given by somebody who wants to look like the app.
    if (!isNameOfThisMachine(request.hostname) || (origin && !isOwnOrigin(origin))) {
      return reply.code(403).send({ message: 'Only for the app' });
    }
    reply.header('Vary', 'Origin');
    if (origin) reply.header('Access-Control-Allow-Origin', origin);
    if (request.method !== 'OPTIONS') return;
    return reply
      .header('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE')
      .header('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*')
      .header('Access-Control-Max-Age', '600')
      .code(204)
      .send();
  });
}

function isFromThisMachine(address = '') {
  const plain = address.replace(/^::ffff:/, '');
  return plain === '::1' || plain.startsWith('127.') || ownAddresses().includes(plain);
}

/** The app may be served from another port. */
function isOwnOrigin(origin: string) {
  return URL.canParse(origin) && isNameOfThisMachine(new URL(origin).hostname);
}

function isNameOfThisMachine(name: string) {
  const known = name.toLowerCase();
  if (THIS_MACHINE.includes(known)) return true;
  const own = hostname().toLowerCase();
  return [own, `${own}.local`, ...ownAddresses()].includes(known.replace(/^\[|\]$/g, ''));
}

/** Asked anew each time, as a laptop changes them. */
function ownAddresses() {
  return Object.values(networkInterfaces()).flatMap((addresses = []) =>
    addresses.map(({ address }) => address.toLowerCase()),
  );
}
