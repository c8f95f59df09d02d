import { createServer } from '../../sample-backend/server';
import { createWorld } from '../../sample-backend/world/create-world';

// What `backend.ts` starts. Each message asks for a new backend in place of the one before, and is answered with its address.

// Building the sample homes takes a while, and no journey changes them.
const world = createWorld();
let backend: Awaited<ReturnType<typeof createServer>> | undefined;

process.on('message', async () => {
  await backend?.close();
  backend = await createServer({ port: 0, host: '127.0.0.1', world });
  process.send?.(backend.listeningOrigin);
});
process.on('disconnect', () => process.exit());
