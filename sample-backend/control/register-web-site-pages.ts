/*
 * Gives small HTML pages to the addresses that the app's links open outside it. Most are a fixed
 * title over the same sample text. The page for an open house looks its home up in the world at
 * each request, and puts the address, day and hours before that text.
 */
import { addMinutes } from 'date-fns/addMinutes';
import { parseISO } from 'date-fns/parseISO';
import type { FastifyInstance } from 'fastify';
import { capitalize } from '@/domain/shared-formatters/capitalize';
import { formatAddress } from '@/domain/shared-formatters/format-address';
import { formatUTCDate } from '@/domain/shared-formatters/format-date';
import { page } from '../identity/page';
import { caseSummary } from '../records/case-record';
import type { World } from '../world/world';

/** Where the app's links lead that leave it by way of the portal's web site. */
const PAGES = {
  '/viderestilling/:id': 'Mæglerens side om boligen',
  '/viderestillingfremhaevet/:id': 'Mæglerens side om boligen',
  '/viderestillingkommersnart/:id': 'Mæglerens side om boligen',
  '/adresse/*': 'Boligens side på Kalvora',
  '/kommer-snart/*': 'Boligens side på Kalvora',
  '/externalredirect/beregnlaanredirect': 'Bankens låneberegner',
  '/externalredirect/promotionredirect': 'Annoncørens side',
  '/information/*': 'Kalvoras hjemmeside',
  '/min-profil/*': 'Din profil på Kalvoras hjemmeside',
  '/ejendomsmaegler': 'Find en mægler',
  '/markedsindeks': 'Markedsstatistik',
  '/nyheder': 'Nyheder',
  '/guides': 'Guides',
};

const SAMPLE = '<p>Dette er en prøveside.</p>';

/** Without these the links would open the app a second time. */
export function registerWebSitePages(server: FastifyInstance, world: World) {
  for (const [path, title] of Object.entries(PAGES)) {
    server.get(path, async (_, reply) => reply.type('text/html; charset=utf-8').send(page(title, SAMPLE)));
  }
  server.get<{ Params: { id: string } }>('/viderestillingaabenthus/:id', async ({ params }, reply) =>
    reply
      .type('text/html; charset=utf-8')
      .send(page('Tilmelding til åbent hus', openHouseOf(params.id, world) + SAMPLE)),
  );
}

/** Where and when it is. */
function openHouseOf(caseID: string, world: World) {
  const home = world.homeByCaseID(caseID);
  // An unknown ID gives an empty object, so it ends in the same sentence as a home without an open
  // house, not in an error.
  const { address, nextOpenHouse } = home ? caseSummary(home, world, '') : {};
  if (!address || !nextOpenHouse) return '<p>Der er ikke åbent hus i denne bolig.</p>';
  // The duration counts in minutes: an opening shown as 13:00 without one ends at 13:30.
  const { date, duration = 30 } = nextOpenHouse;
  const day = capitalize(formatUTCDate(date, "EEEE 'den' d. MMMM"));
  // The date is a text, and has to be parsed before minutes can be added to it.
  const end = formatUTCDate(addMinutes(parseISO(date), duration), 'HH:mm');
  return `<p>${formatAddress(address)}<br>${day}<br>kl. ${formatUTCDate(date, 'HH:mm')} - ${end}</p>`;
}
