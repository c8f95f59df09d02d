import type { FastifyInstance } from 'fastify';
import type { World } from '../world/world';

export function registerHomeRoutes(server: FastifyInstance, world: World) {
  server.get('/cases/open/count', async () => ({
    totalCount: world.homes.filter((home) => home.status === 'forSale').length,
  }));
}
