import type { Building } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import type { ResponsiveImage } from '@/api-client/records/image';
import { createRealtor, type RealtorModel } from '@/domain/domain-realtors/create-realtor';
import { createCaseImage, createCaseImages } from './case-images';

/** One listing as the stores and screens hold it. */
export type CaseModel = Omit<Case, 'realtor' | 'images' | 'defaultImage' | 'energyLabel'> & {
  /** Only a faulty answer of the backend leaves it out. */
  realtor?: RealtorModel;
  /** A single placeholder where the backend sent no list. */
  images: ResponsiveImage[];
  defaultImage: ResponsiveImage;
  /** In upper case; empty when the home has none. */
  energyLabel: string;
  /** Always empty: the buildings stand on the address. */
  buildings: Building[];
  isNew: boolean;
  isFarm: boolean;
};

export function createCase(listing: Case, isNew = false): CaseModel {
  const model: CaseModel = {
    ...listing,
    realtor: listing.realtor ? createRealtor(listing.realtor) : undefined,
    images: createCaseImages(listing.images),
    defaultImage: createCaseImage(listing.defaultImage),
    energyLabel: listing.energyLabel?.toUpperCase() ?? '',
    buildings: [],
    isNew,
    isFarm: false,
  };
  if (listing.priceChangePercentage) {
    // Adding 0 turns the negative zero of a rounded -0.4 into a plain one, which reads as "0 %".
    model.priceChangePercentage = Math.round(listing.priceChangePercentage) + 0;
  }
  return model;
}
