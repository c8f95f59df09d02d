/*
 * Holds the statistics for the sample realtor, condos for sale and villas sold, listed per kind of
 * area. Nearly all entries are a base object with a location spread over it, then the figures that
 * differ. The lists are plain arrays; RealtorFactory turns them into Sets when asked for
 * statistics.
 */
import type { RealtorLocationLists, RealtorStatistic } from '@/api-client/records/realtor';

/**
 * Its amount of 3 is split in the municipality list: 2 in Blåbæk and 1 in Testkøbing.
 */
const condosForSale: RealtorStatistic = {
  addressType: 'condo',
  amount: 3,
  price: 1_000_000,
  priceChangePercentage: 0,
  timeOnMarket: 21,
  presaleAmount: 0,
  status: 'open',
};

/**
 * Has no presaleAmount; each sold entry adds its own.
 */
const soldVillas: RealtorStatistic = {
  addressType: 'villa',
  amount: 1,
  price: 2_500_000,
  priceChangePercentage: -9,
  timeOnMarket: 45,
  status: 'sold',
};

/**
 * The const assertion keeps locationType a literal; as a plain string it wouldn't fit the entry
 * type.
 */
const city = { locationType: 'city', locationName: 'Blåbæk' } as const;
const municipality = { locationType: 'municipality', locationName: 'Blåbæk' } as const;
const province = { locationType: 'province', locationName: 'Østjylland' } as const;
const zipCode = { locationType: 'zip_code', locationName: '6999' } as const;

/** Has no totals over all kinds of property. */
export const realtorStatistics: Record<'open' | 'sold', Required<RealtorLocationLists<RealtorStatistic>>> = {
  open: {
    all: [{ ...condosForSale, locationType: 'all' }],
    city: [{ ...condosForSale, ...city }],
    municipality: [
      { ...condosForSale, ...municipality, amount: 2 },
      {
        addressType: 'condo',
        amount: 1,
        locationType: 'municipality',
        locationName: 'Testkøbing',
        price: 1_000_000,
        priceChangePercentage: 0,
        presaleAmount: 2,
        status: 'open',
      },
    ],
    province: [{ ...condosForSale, ...province }],
    zip_code: [{ ...condosForSale, ...zipCode }],
  },
  sold: {
    all: [{ ...soldVillas, locationType: 'all', presaleAmount: 12 }],
    city: [{ ...soldVillas, ...city, presaleAmount: 2 }],
    municipality: [{ ...soldVillas, ...municipality, presaleAmount: 3 }],
    province: [{ ...soldVillas, ...province, presaleAmount: 30 }],
    zip_code: [{ ...soldVillas, ...zipCode, presaleAmount: 10 }],
  },
};
