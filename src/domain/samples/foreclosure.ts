/*
 * Describes a villa up for a forced sale. It starts from what notForSale holds and puts its own
 * fields after the spread, so they win. The list of cases stays empty, and the details of the sale
 * stand under foreclosure instead, where the requester and the court have addresses of their own.
 */
import type { Address, ForeclosureAddress } from '@/api-client/records/address';
import type { ResponsiveImage } from '@/api-client/records/image';
import { notForSale } from './not-for-sale';

/**
 * Serves as both id and slug, so a lookup by id needs this whole text.
 */
const slug = 'enghaven-12-6999-blaabaek-_9990147__12_______';

const { municipality, coordinates, daysOnMarket, zipCode, cityName, placeName } = notForSale;
/**
 * Picks only the place fields, so buildings, cases and statistics don't end up in the two
 * addresses. Both share the same nested objects, such as coordinates.
 */
const place = { zipCode, cityName, placeName, municipality, coordinates, daysOnMarket };
const requesterAddress: ForeclosureAddress = {
  ...place,
  roadName: 'Torvegade',
  houseNumber: '20',
  floor: '1',
  door: 'tv',
};
const courtAddress: ForeclosureAddress = {
  ...place,
  roadName: 'Domhuspladsen',
  houseNumber: '1',
  floor: '0',
  door: 'mf',
};

/**
 * map also passes position and array, which auctionPicture ignores. It can be used above its
 * declaration because function declarations are hoisted.
 */
const images = ['a1f3', 'b2e4', 'c3d5'].map(auctionPicture);

export const foreclosure: Address = {
  ...notForSale,
  addressID: slug,
  slug,
  roadName: 'FORECLOSURE: Enghaven',
  houseNumber: '12',
  addressType: 'villa',
  energyLabelImprovement: {
    improvementCase: 'FALLBACK',
    current: 'D',
    sparEnergiLink: 'https://sparenergi.dk',
  },
  foreclosure: {
    _links: notForSale._links,
    descriptionTitle: 'Villa på tvangsauktion',
    descriptionBody: 'Ejendommen sælges på tvangsauktion. Se salgsopstillingen for vilkår og omkostninger.',
    courtCaseUrl: 'https://retten.example/sager/2021-42',
    addressType: 'villa',
    trafficSummary: {
      views: { day: 12, week: 80, month: 310 },
      referrals: { day: 2, week: 9, month: 41 },
      downloads: { day: 1, week: 6, month: 22 },
    },
    defaultImage: images[0],
    images,
    auction: {
      date: '2021-11-24T10:30:00',
      asNumber: 'AS 42/2021',
      statstidende: '2021-10-20',
      referralUrl: 'https://retten.example/salgsopstilling/42',
      referralCount: 3,
      auctionNumber: 1,
      highestBid: 202_022,
      requester: {
        name: 'Advokaterne ved Åen',
        logoUrl: { mimeType: 'image/png', url: 'https://advokaterne.example/logo.png' },
        address: requesterAddress,
      },
      court: {
        name: 'Retten i Blåbæk',
        phoneNumber: '70 00 00 02',
        fax: '70 00 00 03',
        email: 'retten@blaabaek.example',
        phoneOpeningHours: 'Mandag til fredag kl. 9-14',
        address: courtAddress,
      },
    },
  },
};

/**
 * Gives one size only: a1f3 becomes /images/fixtures/a1f3.jpeg at 1440 by 900.
 */
function auctionPicture(name: string): ResponsiveImage {
  const url = `/images/fixtures/${name}.jpeg`;
  return { imageSources: [{ url, size: { width: 1440, height: 900 }, mimeType: 'png' }] };
}
