import { distinctUntilChanged, map, type Observable } from 'rxjs';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { selectorFamily } from '@/state/entity-store';
import { type AddressesProps, type AddressesStore, addressesStore } from './addresses-store';

export class AddressesQuery {
  readonly addresses$: Observable<readonly AddressModel[]>;
  readonly active$: Observable<AddressModel | undefined>;
  readonly isLoading$: Observable<boolean>;
  readonly error$: Observable<AddressesProps['error']>;
  readonly selectByAddressID: (addressID: string) => Observable<AddressModel | undefined>;

  constructor(private readonly store: AddressesStore) {
    this.addresses$ = store.entities$;
    this.active$ = store.active$;
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
    this.error$ = store.select(({ error }) => error);
    this.selectByAddressID = selectorFamily((addressID) =>
      store.entities$.pipe(
        map((addresses) => addresses.find((address) => address.addressID === addressID)),
        distinctUntilChanged(),
      ),
    );
  }

  hasEntity(slug: string): boolean {
    return this.store.hasEntity(slug);
  }
}

export const addressesQuery = new AddressesQuery(addressesStore);
