import type { Observable } from 'rxjs';
import { selectorFamily } from '@/state/entity-store';
import type { InternetConnection } from './internet-connections';
import { type InternetStore, internetStore } from './internet-store';

const NONE: readonly InternetConnection[] = [];

export class InternetQuery {
  readonly isLoading$: Observable<boolean>;
  readonly selectByEntryAddressID: (entryAddressID: string) => Observable<readonly InternetConnection[]>;

  constructor(private readonly store: InternetStore) {
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
    this.selectByEntryAddressID = selectorFamily((entryAddressID) =>
      store.select(({ entities }) => entities.get(entryAddressID)?.connections ?? NONE),
    );
  }

  hasEntity(entryAddressID: string): boolean {
    return this.store.hasEntity(entryAddressID);
  }
}

export const internetQuery = new InternetQuery(internetStore);
