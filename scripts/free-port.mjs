import { createSocket } from 'node:dgram';
import { once } from 'node:events';
import { createServer } from 'node:net';

const ATTEMPTS = 100;

/** The given port, or the next one that is free. It is kept for this process, whose server may take its time. */
export async function freePort(first) {
  for (let port = first; port < first + ATTEMPTS; port++) if (await isFree(port)) return port;
  throw new Error(`Ports ${first} to ${first + ATTEMPTS - 1} are all taken`);
}

async function isFree(port) {
  const claim = await claimed(port);
  if (!claim) return false;
  const server = createServer().listen(port);
  try {
    await once(server, 'listening');
  } catch {
    claim.close();
    return false;
  }
  server.close();
  await once(server, 'close');
  return true;
}

/**
 * Another start may look for a port before this one's server listens. It finds it taken by a socket for datagrams,
 * whose ports are apart from those of servers. That ends with this process.
 */
async function claimed(port) {
  const claim = createSocket('udp4').unref();
  claim.bind(port, '127.0.0.1');
  try {
    await once(claim, 'listening');
    return claim;
  } catch {
    claim.close();
    return undefined;
  }
}
