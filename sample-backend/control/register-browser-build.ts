import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { FastifyInstance } from 'fastify';

const compress = promisify(gzip);
/** Files whose name changes with their content: nobody has to wait for their compression twice. */
const LASTING = `${sep}_expo${sep}static${sep}`;
const compressedFiles = new Map<string, Promise<Buffer>>();

/** Pictures and fonts are compressed already. */
const TYPES: Record<string, { type: string; isText?: boolean }> = {
  '.html': { type: 'text/html; charset=utf-8', isText: true },
  '.js': { type: 'text/javascript; charset=utf-8', isText: true },
  '.css': { type: 'text/css; charset=utf-8', isText: true },
  '.json': { type: 'application/json; charset=utf-8', isText: true },
  '.svg': { type: 'image/svg+xml', isText: true },
  '.ttf': { type: 'font/ttf', isText: true },
  '.png': { type: 'image/png' },
  '.jpg': { type: 'image/jpeg' },
  '.webp': { type: 'image/webp' },
  '.ico': { type: 'image/x-icon' },
  '.woff2': { type: 'font/woff2' },
};

/** Serves the app itself, as exported for the browser, wherever no operation has the address. */
export function registerBrowserBuild(server: FastifyInstance, folder: string) {
  const root = resolve(folder);

  server.get<{ Params: { '*': string } }>('/*', async (request, reply) => {
    let file = resolve(root, request.params['*']);
    let content = file.startsWith(root + sep) ? await readIfThere(file) : undefined;
    if (!content && request.headers.accept?.includes('text/html')) {
      // The app finds its screen by itself, so every page is the same one.
      file = join(root, 'index.html');
      content = await readIfThere(file);
    }
    // Every browser asks for it, and would complain in its console.
    if (!content && request.url === '/favicon.ico') return reply.code(204).send();
    if (!content) return reply.callNotFound();

    const { type, isText } = TYPES[extname(file)] ?? { type: 'application/octet-stream' };
    reply.type(type);
    if (!isText || !request.headers['accept-encoding']?.includes('gzip')) return reply.send(content);
    return reply.header('Content-Encoding', 'gzip').send(await compressOnce(file, content));
  });
}

function compressOnce(file: string, content: Buffer) {
  const compressed = compressedFiles.get(file) ?? compress(content);
  if (file.includes(LASTING)) compressedFiles.set(file, compressed);
  return compressed;
}

async function readIfThere(file: string) {
  try {
    return await readFile(file);
  } catch {
    // A folder, or nothing at all.
    return undefined;
  }
}
