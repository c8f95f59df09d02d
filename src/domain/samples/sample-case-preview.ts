import type { CasePreview } from '@/api-client/records/case-preview';
import { condoLocation, zip } from './condo';
import { caseRealtor } from './sample-realtor';

/** A home that comes soon. */
export const sampleCasePreview: CasePreview = {
  previewID: '0c9b7f64-5a1d-4e82-b7c3-92d04e6fa518',
  title: 'Rummelig ejerlejlighed med altan og kort vej til åen',
  address: {
    type: 'condo',
    zip,
    coordinates: condoLocation.coordinates,
    municipality: condoLocation.municipality,
  },
  price: 3_795_000,
  perAreaPrice: 26_538,
  livingArea: 143,
  lotArea: 5_000,
  numberOfRooms: 4,
  yearBuilt: 1988,
  realtor: caseRealtor,
};
