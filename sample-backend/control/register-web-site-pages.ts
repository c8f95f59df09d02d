import type { FastifyInstance } from 'fastify';
import { page } from '../identity/page';

/** Where the app's links lead that leave it by way of the portal's web site. */
const PAGES = {
  '/viderestilling/:id': 'Mæglerens side om boligen',
  '/viderestillingfremhaevet/:id': 'Mæglerens side om boligen',
  '/viderestillingkommersnart/:id': 'Mæglerens side om boligen',
  '/viderestillingaabenthus/:id': 'Tilmelding til åbent hus',
  '/externalredirect/beregnlaanredirect': 'Bankens låneberegner',
  '/externalredirect/promotionredirect': 'Annoncørens side',
  '/information/*': 'Kalvoras hjemmeside',
  '/min-profil/*': 'Din profil på Kalvoras hjemmeside',
  '/ejendomsmaegler': 'Find en mægler',
  '/markedsindeks': 'Markedsstatistik',
  '/nyheder': 'Nyheder',
  '/guides': 'Guides',
};

/** Without these the links would open the app a second time. */
export function registerWebSitePages(server: FastifyInstance) {
  for (const [path, title] of Object.entries(PAGES)) {
    server.get(path, async (_, reply) =>
      reply.type('text/html; charset=utf-8').send(page(title, '<p>Dette er en prøveside.</p>')),
    );
  }
}
