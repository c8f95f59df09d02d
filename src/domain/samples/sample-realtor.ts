/*
 * Describes two offices of one chain and, for the first, a short and a long form: caseRealtor is
 * what a case holds, and sampleRealtor adds rating, picture and url to it.
 */
import type { Realtor, RealtorContactInformation } from '@/api-client/records/realtor';
import { branchLogo, largePicture } from './pictures';

const realtorID = '5b0c7a52-3f1e-4c8d-9a64-21d7e0b8f3c1';

const contactInformation: RealtorContactInformation = {
  roadName: 'Torvegade',
  houseNumber: '3',
  floor: '1',
  door: 'tv',
  zipCode: 6999,
  cityName: 'Blåbæk',
  phone: '70 00 00 01',
  email: 'mette@husoghave.example',
};

/**
 * One object shared by all three realtors, so a change to it shows in each of them.
 */
const realtorBranch: Realtor['realtorBranch'] = {
  name: 'Hus & Have',
  realtorBranchID: 'c1f0a8d6-7b42-4e39-8d15-6a90b3e27f54',
  logo: branchLogo('b7e1'),
};

/** As the realtor stands in a case. */
export const caseRealtor: Realtor = {
  _links: { self: { href: `/realtors/${realtorID}` } },
  realtorID,
  name: 'Hus & Have Mette Lindgren',
  slug: `hus-og-have-mette-lindgren-torvegade-3-1-tv-6999-blaabaek-${realtorID}`,
  contactInformation,
  realtorBranch,
};

/** Another office of the same chain, of which little is known. */
export const colleague: Realtor = {
  _links: { self: { href: '/realtors/e29d4b10-8c57-4f6a-b3d8-07a1c5e94f62' } },
  realtorID: 'e29d4b10-8c57-4f6a-b3d8-07a1c5e94f62',
  slug: 'hus-og-have-skovby-e29d4b10-8c57-4f6a-b3d8-07a1c5e94f62',
  contactInformation: {},
  realtorBranch,
};

/**
 * Has no stats, so RealtorFactory leaves them out by default, and a rating from sellers only, so
 * code that reads it has to cope without one from buyers.
 */
export const sampleRealtor: Realtor = {
  ...caseRealtor,
  url: 'https://husoghave.example/blaabaek',
  rating: { seller: { basis: 42, score: 10 } },
  ratings: {},
  image: largePicture('d4a9'),
};
