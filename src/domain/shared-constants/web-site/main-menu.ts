/*
 * Describes the main menu as data: top entries, each with up to four titled columns of links.
 * Addresses within the site are written as paths, while those of other sites are built from the
 * settings when the module loads. Most column links are made by `page`, which marks them as sub
 * entries; the one link in a column that leaves the site is written out, since `page` makes only
 * internal ones.
 */
import { settings } from '@/settings';

/**
 * An entry has either `url`, for a page of the site, or `externalUrl`, so code that reads one must
 * first check which is there. The columns are optional and independent of each other.
 */
export type MenuEntry = {
  name: string;
  position: 'top nav' | 'sub nav' | 'my nav';
  /** Top entries only. */
  layout?: 'default' | 'right-edge';
  firstColumn?: MenuColumn;
  secondColumn?: MenuColumn;
  thirdColumn?: MenuColumn;
  fourthColumn?: MenuColumn;
} & ({ url: string } | { externalUrl: string });

/**
 * The items are menu entries themselves, so the type would allow columns within columns; the menu
 * below goes no deeper than one level.
 */
type MenuColumn = { title: string; items: readonly MenuEntry[] };

/**
 * Two columns link to the podcast under different names, and this keeps them on the same address.
 * It has to stand above the menu, which reads it while the module loads.
 */
const podcastUrl = '/inspiration/kalvoras-podcast';

/**
 * Entries stand in the order of the list. Neither address nor name is unique: "/markedsindeks"
 * occurs four times, and "Tvangsauktioner" is both a top entry and a link in the first column. A
 * key for an entry therefore needs its place as well. Some entries fill the first and third
 * columns and skip the second, so a reader must not stop at the first missing column.
 */
export const defaultNavigation: readonly MenuEntry[] = [
  {
    name: 'Søg bolig',
    url: '/tilsalg',
    position: 'top nav',
    layout: 'default',
    firstColumn: {
      title: 'Boliger til salg og leje',
      items: [
        page('Boliger til salg', '/tilsalg'),
        page('Lejeboliger', '/lejeboliger'),
        page('Tvangsauktioner', '/tvangsauktioner'),
        { name: 'Landbrug', externalUrl: settings.sisterPortalUrl, position: 'sub nav' },
      ],
    },
    thirdColumn: {
      title: 'Værktøjer og guides',
      items: [
        page('Statistik på priser og liggetid', '/markedsindeks'),
        page('Priser på solgte boliger', '/solgte'),
        page('Guides til boligkøb', '/guides/boligkoeb'),
        page('Fakta om alle boliger i Danmark', '/adresse'),
        page('Se ejendomsvurderinger på kort', '/ejendomsvurderinger'),
      ],
    },
  },
  {
    name: 'Find mægler',
    url: '/ejendomsmaegler',
    position: 'top nav',
    layout: 'default',
    firstColumn: {
      title: 'Hjælp til boligsalg',
      items: [
        page('Find mægler og se nøgletal', '/ejendomsmaegler'),
        page('Statistik på priser og liggetid', '/markedsindeks'),
        page('Se priser på solgte boliger', '/solgte'),
      ],
    },
    thirdColumn: {
      title: 'Guides',
      items: [
        page(
          'Vælg den rigtige ejendomsmægler',
          '/guides/boligsalg/saadan-vaelger-du-den-rigtige-ejendomsmaegler',
        ),
        page('Guides til boligsalg', '/guides/boligsalg'),
        page('Gør din bolig salgsklar', '/guides/boligsalg/saadan-goer-du-din-bolig-salgsklar'),
      ],
    },
  },
  {
    name: 'Boligstatistik',
    url: '/markedsindeks',
    position: 'top nav',
    layout: 'default',
  },
  {
    name: 'Nyheder',
    url: '/nyheder',
    position: 'top nav',
    layout: 'default',
    firstColumn: {
      title: 'Nyheder om boligmarkedet',
      items: [
        page('Seneste nyheder', '/nyheder'),
        page('Kalvoras podcast', podcastUrl),
        page('Tilmeld nyhedsbrev', '/information/nyhedsbrev'),
        page('Søg i arkivet', '/nyhedssoegning/'),
      ],
    },
    secondColumn: {
      title: 'Guides til bolighandel',
      items: [
        page('Boligkøb', '/guides/boligkoeb'),
        page('Boligsalg', '/guides/boligsalg'),
        page('Boligøkonomi', '/guides/oekonomi'),
        page('Nybyggeri', '/nybyggeri'),
        page('Renovering', '/renovering'),
        page('Alle guides', '/guides'),
      ],
    },
    thirdColumn: {
      title: 'Til pressen',
      items: [
        page('Pressemeddelelser', '/pressemeddelelser'),
        page('Pressekontakt', '/information/presserum'),
        page('Markedsindeks', '/markedsindeks'),
      ],
    },
    fourthColumn: {
      title: 'Inspiration',
      items: [
        page('Podcast om boligmarkedet', podcastUrl),
        page(
          'Herregårde til salg',
          '/inspiration/se-alle-herregaarde-til-salg-her-kan-du-bo-som-en-aegte-adelsmand',
        ),
        page(
          'Danmarks dyreste huse',
          '/inspiration/danmarks-dyreste-hus-se-de-vildeste-huse-til-salg-lige-nu',
        ),
        page('Håndværkertilbud', '/inspiration/haandvaerkertilbud'),
        page('Huse til salg ved vandet', '/inspiration/her-kan-du-faa-havudsigt-for-under-en-million-kroner'),
        page('Alle inspirations indlæg', '/inspiration'),
      ],
    },
  },
  {
    name: 'Tvangsauktioner',
    url: '/tvangsauktioner',
    position: 'top nav',
    layout: 'default',
  },
  {
    name: 'For mæglere',
    externalUrl: `${settings.realtorSiteUrl}/login`,
    position: 'top nav',
    layout: 'right-edge',
  },
];

/**
 * Must remain a function declaration: the menu above calls it during loading, when a constant
 * declared down here would not be set yet.
 */
function page(name: string, url: string): MenuEntry {
  return { name, url, position: 'sub nav' };
}
