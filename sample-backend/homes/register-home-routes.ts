/*
 * Puts all route groups on one server, where they share one `world`. It has to run before the
 * server starts listening, since Fastify takes no routes after that, and it throws if two groups
 * claim the same method and path.
 */
import type { FastifyInstance } from 'fastify';
import type { World } from '../world/world';
import { registerAddressRoutes } from './address-routes';
import { registerAreaRoutes } from './area-routes';
import { registerCaseRoutes } from './case-routes';
import { registerOutsideRoutes } from './outside-routes';
import { registerPartnerRoutes } from './partner-routes';
import { registerPreviewRoutes } from './preview-routes';
import { registerRealtorRoutes } from './realtor-routes';

/** Everything that the app asks about homes and where they stand. */
export function registerHomeRoutes(server: FastifyInstance, world: World) {
  registerCaseRoutes(server, world);
  registerAddressRoutes(server, world);
  registerPreviewRoutes(server, world);
  registerAreaRoutes(server, world);
  registerRealtorRoutes(server, world);
  registerPartnerRoutes(server, world);
  registerOutsideRoutes(server, world);
}
