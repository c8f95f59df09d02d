/*
 * Keeps the connections of an address by entryAddressID, with one loading flag for the whole store
 * rather than one per address.
 */
import { createStore } from '@/state/entity-store';
import type { InternetConnection } from './internet-connections';

export type InternetConnectionDetails = { entryAddressID: string; connections: InternetConnection[] };

export const internetStore = createStore<{ isLoading: boolean }, InternetConnectionDetails>({
  name: 'internet',
  initialState: { isLoading: false },
  idKey: 'entryAddressID',
});
