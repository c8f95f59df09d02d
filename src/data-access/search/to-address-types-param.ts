import type { AddressType } from '@/api-client/enums';
import type { SearchFilters } from '@/domain/search/search-filters';
import {
  allDefaultAddressTypes,
  includeHobbyFarm,
} from '@/domain/shared-constants/address-types/address-type-lists';

/** The chosen kinds of home; with none chosen, those of the fallback. */
export function toAddressTypesParam(
  { addressTypes }: Partial<Pick<SearchFilters, 'addressTypes'>>,
  fallback = allDefaultAddressTypes,
): Set<AddressType> {
  return new Set(includeHobbyFarm(addressTypes?.length ? addressTypes : fallback));
}
