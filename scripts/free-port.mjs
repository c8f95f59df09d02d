import { createServer } from 'node:net';

const ATTEMPTS = 100;

/** The given port, or the next one that nothing listens on. */
export async function freePort(first) {
  for (let port = first; port < first + ATTEMPTS; port++) if (await isFree(port)) return port;
  throw new Error(`Ports ${first} to ${first + ATTEMPTS - 1} are all taken`);
}

function isFree(port) {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });
}
