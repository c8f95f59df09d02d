/*
 * Puts the flat under a second address with two listings. The address is copied with a new id,
 * link and slug first, and both cases then point to that copy. The condo case keeps its caseID, so
 * the same case id turns up under onMarket as well.
 */
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import { condoAddress, condoAddressID, condoCase, condoSlug } from './condo';
import { listingImage } from './pictures';
import { colleague } from './sample-realtor';

/**
 * Swaps the last character, so the id ends in 9a41 instead of 9a40. The two must differ, or a
 * lookup by id couldn't tell the samples apart.
 */
const addressID = condoAddressID.replace(/.$/, '1');
const address: Omit<Address, 'cases'> = {
  ...condoAddress,
  _links: { self: { href: `/addresses/${addressID}` } },
  addressID,
  slug: condoSlug(addressID),
};

const cooperativeCaseID = '19d6f0c4-b85e-4a27-a1f3-4c9e7d82b605';
const firstImage = listingImage('5d70ae');

const cooperative: Case = {
  _links: { self: { href: `/cases/${cooperativeCaseID}` } },
  caseID: cooperativeCaseID,
  slug: address.slug,
  status: 'open',
  address,
  addressType: 'cooperative',
  descriptionTitle: 'Andelsbolig i roligt kvarter',
  descriptionBody: 'Hyggelig andelsbolig i en velfungerende forening med fælles gårdhave.',
  energyLabel: 'd',
  priceCash: 800_000,
  monthlyExpense: 5_000,
  numberOfRooms: 2,
  priceChangePercentage: -4,
  daysOnMarket: 50,
  weightedArea: 142,
  cooperative: {
    allocation: 11.5,
    associationDebt: 5_000_000,
    grossFinancing: 4_000,
    netFinancing: 3_000,
    paymentFinancing: 2_000,
    maxPrice: 1_000_000,
    technicalPrice: 1_100_000,
    utilities: 1_000,
    mortgageMaxed: false,
    loanDescription: 'Foreningen har et fastforrentet lån med afdrag.',
  },
  nextOpenHouse: {
    date: '2088-05-09T11:00:00Z',
    duration: 60,
    signUp: true,
    signUpUrl: 'https://husoghave.example/aabent-hus/1002',
  },
  images: [firstImage, withoutThumbnail('e203bf')],
  defaultImage: firstImage,
  totalClickCount: 0,
  highlighted: false,
  realtor: colleague,
};

/** The same home as `onMarket`, sold both as a condo and as a cooperative. */
export const onMarketMultipleCases: Address = {
  ...address,
  daysOnMarket: { total: 60, realtors: null },
  weightedArea: 142,
  cases: [{ ...condoCase, slug: address.slug, status: 'open', address, weightedArea: 142 }, cooperative],
};

/** Cards have to cope with a size that has no file. */
function withoutThumbnail(name: string) {
  // Only the first size loses its url, on a copy. With no sizes at all thumbnail is undefined, and
  // the check below keeps a source without a size from being added.
  const [thumbnail, ...others] = listingImage(name).imageSources;
  return { imageSources: thumbnail ? [{ ...thumbnail, url: '' }, ...others] : others };
}
