/*
 * Describes a foreclosure in the short form, and makes a copy of such a summary with the lot area
 * set separately.
 */
import type { AddressType } from '@/api-client/enums';
import type { ForeclosureAddress } from '@/api-client/records/address';
import type { ImageSource, ResponsiveImage } from '@/api-client/records/image';

/** A property that is sold at a forced auction, in short. */
export type ForeclosureSummary = {
  _links: { self: { href: string } };
  foreclosureID: string;
  slug: string;
  defaultImage: ResponsiveImage;
  address: ForeclosureAddress;
  referralUrl: string;
  addressType: AddressType;
  /** Who asked for the auction. */
  requester: { name: string; address: ForeclosureAddress; logoUrl: ImageSource };
  auctionNumber: number;
  auctionDate: string;
  highestBid: number;
  publicValuation: number;
  housingArea: number;
  numberOfRooms: number;
  lotArea?: number;
};

/**
 * The argument wins over the summary's own value, even when left out: a summary with lotArea 800
 * and no second argument comes back with lotArea undefined.
 */
export function createForeclosureSummary(summary: ForeclosureSummary, lotArea?: number): ForeclosureSummary {
  return { ...summary, lotArea };
}
