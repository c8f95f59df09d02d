/*
 * Builds foreclosure summaries for tests out of one fixed villa. A build runs that villa through
 * createForeclosureSummary, so the fixture takes the same path as other summaries made there.
 * Fields given to build() replace those of the villa.
 */
import { Factory } from 'fishery';
import type { ForeclosureAddress } from '@/api-client/records/address';
import { createForeclosureSummary, type ForeclosureSummary } from './create-foreclosure-summary';

/**
 * Used for the property and, with another road, number, floor and door, for the requester. The
 * spread is shallow, so both share the municipality and coordinates objects.
 */
const address: ForeclosureAddress = {
  roadName: 'Enghaven',
  houseNumber: '12',
  floor: '',
  door: '',
  zipCode: 6999,
  cityName: 'Blåbæk',
  placeName: 'Blåbæk Mark',
  municipality: {
    municipalityCode: 999,
    name: 'Blåbæk',
    population: 31_500,
    incomeTax: 25.4,
    landValueTax: 9.8,
    numberOfSchools: 14,
    municipalityUrl: 'https://blaabaek.example',
    plandataUrl: 'https://blaabaek.example/planer',
  },
  coordinates: { type: 'EPSG4326', lon: 9.12, lat: 55.71 },
  daysOnMarket: { total: 64 },
};

const auctionedVilla: ForeclosureSummary = {
  _links: { self: { href: '/foreclosures/5d0f4b1e-7c52-4a86-9b3d-2e61c8f0a974' } },
  foreclosureID: '5d0f4b1e-7c52-4a86-9b3d-2e61c8f0a974',
  slug: 'enghaven-12-6999-blaabaek-_9990147__12_______',
  defaultImage: {
    imageSources: [
      {
        url: '/images/fixtures/auction-villa.webp',
        size: { width: 600, height: 400 },
      },
    ],
  },
  address,
  referralUrl: 'https://retten.example/salgsopstilling/42',
  addressType: 'villa',
  requester: {
    name: 'Advokaterne ved Åen',
    address: { ...address, roadName: 'Torvegade', houseNumber: '20', floor: '1', door: 'tv' },
    logoUrl: { url: '/images/fixtures/auction-requester.webp', size: { width: 300, height: 200 } },
  },
  auctionNumber: 1,
  auctionDate: '2021-11-24T09:30:00.000Z',
  highestBid: 820_000,
  publicValuation: 1_150_000,
  housingArea: 142,
  numberOfRooms: 5,
};

/**
 * Without a lot area passed on, lotArea is undefined unless a test gives one. The copy is made at
 * the top level, while address, defaultImage and requester remain the objects above, so tests must
 * not change them in place.
 */
export const ForeclosureSummaryFactory = Factory.define<ForeclosureSummary>(() =>
  createForeclosureSummary(auctionedVilla),
);
