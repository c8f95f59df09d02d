/*
 * Serves mortgage banks and promotions from the sample records, and answers reports of
 * interactions with a bare status, keeping nothing of them.
 */
import type { FastifyInstance } from 'fastify';
import { banksFor } from '../records/banks';
import { promotionRecords } from '../records/promotions';
import type { World } from '../world/world';
import { acceptReport, serveOperation } from './serve-operation';

/** Banks, sponsored content, and the app's reports of what its users look at. */
export function registerPartnerRoutes(server: FastifyInstance, world: World) {
  serveOperation(server, 'calculateMortgageBanks', ({ query }) => banksFor(query.text('addressType')));

  serveOperation(server, 'getPromotions', ({ query, origin }) => {
    const seenEnough = query.list('exclude');
    // Excluded promotions go before the limit is applied, so they take up no places: of five with
    // two excluded, a limit of 3 still gives three. Without a limit the list is empty.
    const promotions = promotionRecords(world, origin).filter(
      ({ serialID }) => !seenEnough.includes(serialID),
    );
    return { promotions: promotions.slice(0, query.number('limit') ?? 0) };
  });
  serveOperation(server, 'getPromotion', ({ path, origin }) =>
    promotionRecords(world, origin).find(({ promotionID }) => promotionID === path('promotionID')),
  );
  acceptReport(server, 'postPromotionInteraction');
  acceptReport(server, 'postInteraction');
}
