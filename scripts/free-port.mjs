import { createServer } from 'node:net';

/** The given port, or the next one that nothing listens on. 0 gives any free port. */
export async function freePort(first = 0) {
  for (let port = first; ; port++) {
    const found = await tryPort(port);
    if (found) return found;
    if (port >= first + 100) throw new Error(`No free port from ${first} to ${port}`);
  }
}

function tryPort(port) {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(undefined));
    server.listen(port, () => {
      const found = server.address().port;
      server.close(() => resolve(found));
    });
  });
}
