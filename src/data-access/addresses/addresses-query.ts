import { distinctUntilChanged, map } from 'rxjs';
import { selectorFamily } from '@/state/entity-store';
import { addressesStore } from './addresses-store';

export class AddressesQuery {
  readonly addresses$ = addressesStore.entities$;
  readonly active$ = addressesStore.active$;
  readonly isLoading$ = addressesStore.select(({ isLoading }) => isLoading);
  readonly error$ = addressesStore.select(({ error }) => error);
  readonly selectByAddressID = selectorFamily((addressID: string) =>
    addressesStore.entities$.pipe(
      map((addresses) => addresses.find((address) => address.addressID === addressID)),
      distinctUntilChanged(),
    ),
  );

  hasEntity(slug: string): boolean {
    return addressesStore.hasEntity(slug);
  }
}

export const addressesQuery = new AddressesQuery();
