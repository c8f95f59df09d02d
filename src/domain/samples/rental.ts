/*
 * Describes a flat to let, with its one case. The bare address is made first, since the case
 * contains it and the exported address in turn contains the case.
 */
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import { listingImage, withoutMimeType } from './pictures';
import { rentalRealtor } from './rental-realtor';

const addressID = '4f9b21c6-d07e-4835-96ca-b1e83d5f7024';
const caseID = 'd82e6a05-1c9f-4b73-8f40-93b5c7e1a6d8';

const address: Omit<Address, 'cases'> = {
  _links: { self: { href: `/addresses/${addressID}` } },
  addressID,
  slug: `havnegade-28a-3-tv-5999-soeby-strand-${addressID}`,
  roadName: 'Havnegade',
  houseNumber: '28A',
  floor: '3',
  door: 'tv',
  zipCode: 5999,
  cityName: 'Søby Strand',
  municipality: { municipalityCode: 998, name: 'Søby' },
  isPublic: false,
  daysOnMarket: { realtors: [] },
};

/**
 * One object, used both in images and as the default.
 */
const image = withoutMimeType(listingImage('6b08d1'));
/**
 * Fills monthlyExpense and prepaidRent. Two numbers typed in below have to be changed along with
 * it: priceCash is three times the rent, and perAreaPrice is a year's rent per square metre,
 * 12,500 * 12 / 136, rounded to 1,103.
 */
const monthlyRent = 12_500;

/**
 * Its address is a copy with an energy label improvement added, which the exported address lacks.
 * Coordinates stand on the case itself.
 */
const rentalCase: Case = {
  _links: { self: { href: `/cases/${caseID}` } },
  caseID,
  slug: address.slug,
  providerCaseID: '28-00417',
  caseUrl: 'https://boligvaerket.example/leje/28-00417',
  status: 'open',
  distinction: 'rental',
  addressType: 'condo',
  address: {
    ...address,
    energyLabelImprovement: { improvementCase: 'FALLBACK', sparEnergiLink: 'https://sparenergi.dk' },
  },
  coordinates: { lat: 55.05432, lon: 10.26789, type: 'EPSG4326' },
  monthlyExpense: monthlyRent,
  priceCash: 37_500,
  rental: {
    from: '2023-09-01',
    petsAllowed: false,
    prepaidRent: monthlyRent,
    rightOfFirstRefusal: false,
  },
  numberOfRooms: 4,
  housingArea: 136,
  numberOfFloors: 1,
  perAreaPrice: 1_103,
  priceChangePercentage: 0,
  daysOnMarket: 37,
  timeOnMarket: { current: { days: 37 } },
  pageViews: 0,
  totalClickCount: 16,
  totalFavourites: 0,
  highlighted: false,
  images: [image],
  defaultImage: image,
  realtor: rentalRealtor,
};

/** Has neither coordinates nor buildings. */
export const rental: Address = { ...address, cases: [rentalCase] };
