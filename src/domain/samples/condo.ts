/*
 * Describes one flat in layers that other samples spread and extend: place, then address, then
 * case. The case points to the address, never the other way, so the address is typed without cases
 * and the objects form no circle. Whoever puts the flat under another address must replace id,
 * link and slug together, since all three carry the id.
 */
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import { mainBuilding } from './main-building';
import { listingImage } from './pictures';
import { caseRealtor } from './sample-realtor';

/** One flat for sale. It stands under two addresses and in three listings, which tell more or less of it. */
export const condoAddressID = 'a3c58e17-64d2-4b9f-8e03-5f7d1c2b9a40';

export const condoLocation = {
  roadName: 'Åbrinken',
  houseNumber: '12',
  floor: '2',
  door: 'th',
  zipCode: 6999,
  cityName: 'Blåbæk',
  placeName: 'Åbyen',
  municipality: { municipalityCode: 999, name: 'Blåbæk' },
  coordinates: { lat: 56.10234, lon: 10.14567, type: 'EPSG4326' },
} satisfies Partial<Address>;

export const road = { name: condoLocation.roadName };
export const zip = { zipCode: condoLocation.zipCode, name: condoLocation.cityName };

/**
 * Only the id varies. The readable part is typed in, with Å as aa, so a change to condoLocation
 * has to be made here too.
 */
export function condoSlug(addressID: string): string {
  return `aabrinken-12-2-th-6999-blaabaek-${addressID}`;
}

export const condoAddress: Omit<Address, 'cases'> = {
  ...condoLocation,
  _links: { self: { href: `/addresses/${condoAddressID}` } },
  addressID: condoAddressID,
  slug: condoSlug(condoAddressID),
  buildings: [mainBuilding],
};

const caseID = '7e41d9b3-20fa-4c65-9b78-e8a6f1035d2c';
/**
 * Each name gets the position of the size appended, so 3f2a9c starts with
 * /images/fixtures/3f2a9c0.jpeg.
 */
const images = [listingImage('3f2a9c'), listingImage('81bd07'), listingImage('c96e54')];

/**
 * Leaves out status; both on-market addresses add it to their copies.
 */
export const condoCase: Case = {
  _links: { self: { href: `/cases/${caseID}` } },
  caseID,
  slug: condoSlug(condoAddressID),
  address: condoAddress,
  addressType: 'condo',
  caseUrl: 'https://husoghave.example/sag/1001',
  descriptionTitle: 'Lys lejlighed med altan mod åen',
  descriptionBody: 'Velholdt lejlighed på anden sal med udsigt over åen, tæt på torv, skole og station.',
  energyLabel: 'c',
  priceCash: 1_000_000,
  monthlyExpense: 2_000,
  numberOfRooms: 1,
  priceChangePercentage: -4,
  daysOnMarket: 21,
  realEstate: { downPayment: 50_000, grossMortgage: 7_000, netMortgage: 6_000 },
  nextOpenHouse: {
    date: '2221-06-15T12:00:00Z',
    duration: 180,
    signUp: true,
    signUpUrl: 'https://husoghave.example/aabent-hus/1001',
  },
  images,
  defaultImage: images[0],
  totalClickCount: 0,
  highlighted: false,
  realtor: caseRealtor,
};
