import { type AddressModel, createAddress } from '@/domain/domain-addresses/create-address';
import { offMarketFavorites } from '@/services/mobile-favorites/group-favorites';
import { mobileFavoritesStore } from '@/services/mobile-favorites/mobile-favorites-store';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';

/** Lists of sold homes hold the address, the facts and the last price of each. */
export function findListedAddress(addressID: string): AddressModel | undefined {
  return [
    ...(mobileSearchStore.value.listResults.sold ?? []),
    ...offMarketFavorites([...mobileFavoritesStore.value.entities.values()]).map((address) =>
      createAddress({ ...address, cases: [...(address.cases ?? [])] }),
    ),
  ].find((address) => address.addressID === addressID);
}
