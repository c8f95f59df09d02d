import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { createStore } from '@/state/entity-store';

type AddressesProps = {
  isLoading: boolean;
  /** The latest failure. It stays, also when later addresses arrive. */
  error?: { text: string; cause: unknown };
};

export const addressesStore = createStore<AddressesProps, AddressModel>({
  name: 'addresses',
  initialState: { isLoading: false },
  idKey: 'slug',
});
