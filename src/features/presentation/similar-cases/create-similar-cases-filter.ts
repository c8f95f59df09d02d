import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { SearchFilters } from '@/domain/search/search-filters';
import { plotApiAddressTypes } from '@/domain/shared-constants/address-types/address-type-lists';

type ComparableCase = Pick<CaseModel, 'caseID' | 'addressType' | 'priceCash' | 'numberOfRooms'> & {
  coordinates?: { lat: number; lon: number };
  address?: { addressID: string };
};

const RADIUS_METRES = 20_000;
const PRICE_RANGE = [0.8, 1.2] as const;
const MORE_OR_FEWER_ROOMS = 3;

/** Homes of the same kind nearby, of about the same price and size. None can be found without a place or a price. */
export function createSimilarCasesFilter({
  coordinates,
  addressType,
  priceCash,
  numberOfRooms = 0,
}: ComparableCase): Partial<SearchFilters> | undefined {
  if (!coordinates || !priceCash) return undefined;
  const { lat: latitude, lon: longitude } = coordinates;
  return {
    scope: 'on_market',
    radius: { centerPoint: { longitude, latitude }, radius: RADIUS_METRES },
    addressTypes: addressType ? [addressType] : [],
    priceMin: priceCash * PRICE_RANGE[0],
    priceMax: priceCash * PRICE_RANGE[1],
    // No plot has rooms, so a search by them finds none.
    ...(!plotApiAddressTypes.includes(addressType) && {
      numberOfRoomsMin: Math.max(numberOfRooms - MORE_OR_FEWER_ROOMS, 1),
      numberOfRoomsMax: numberOfRooms + MORE_OR_FEWER_ROOMS,
    }),
    sortBy: 'distance',
    sortAscending: true,
    sortByDistanceCenter: [longitude, latitude],
    perPage: 100,
  };
}
