/*
 * Extends the flat with a single open case that has prices, areas and a building year, and with an
 * outbuilding beside the main house.
 */
import type { Address } from '@/api-client/records/address';
import { condoAddress, condoCase, road, zip } from './condo';
import { mainBuilding, outbuilding } from './main-building';

/**
 * The address inside the case is built anew from condoAddress, as using onMarket itself would make
 * a circle.
 */
export const onMarket: Address = {
  ...condoAddress,
  road,
  zip,
  city: { name: zip.name },
  daysOnMarket: { total: 60, realtors: null },
  addressType: 'condo',
  weightedArea: 142,
  buildings: [mainBuilding, outbuilding],
  cases: [
    {
      ...condoCase,
      status: 'open',
      address: { ...condoAddress, road, zip },
      unitPrice: 14_000,
      perAreaPrice: 14_000,
      housingArea: 200,
      lotArea: 4_503,
      weightedArea: 142,
      yearBuilt: 1900,
      timeOnMarket: { current: { days: 21 } },
    },
  ],
};
