import { createReadStream, existsSync } from 'node:fs';
import { createServer } from 'node:http';
import { join } from 'node:path';
import { freePort } from '../../scripts/free-port.mjs';

export async function startBackend() {
  const port = await freePort();
  const server = createServer((request, response) => {
    const path = join('dist', new URL(request.url ?? '/', 'http://localhost').pathname);
    const file = existsSync(path) && path !== 'dist/' ? path : 'dist/index.html';
    response.setHeader('content-type', file.endsWith('.js') ? 'text/javascript' : 'text/html');
    createReadStream(file).pipe(response);
  });
  await new Promise<void>((resolve) => server.listen(port, resolve));
  return {
    address: `http://localhost:${port}/`,
    stop: () => new Promise((resolve) => server.close(resolve)),
  };
}
