import type { Observable } from 'rxjs';
import { selectorFamily } from '@/state/entity-store';
import {
  type PublicValuation,
  type PublicValuationStore,
  publicValuationStore,
} from './public-valuation-store';

export class PublicValuationQuery {
  readonly active$: Observable<PublicValuation | undefined>;
  readonly isLoading$: Observable<boolean>;
  readonly selectEntity: (addressID: string) => Observable<PublicValuation | undefined>;

  constructor(private readonly store: PublicValuationStore) {
    this.active$ = store.active$;
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
    this.selectEntity = selectorFamily((addressID) =>
      store.select(({ entities }) => entities.get(addressID)),
    );
  }

  hasEntity(addressID: string): boolean {
    return this.store.hasEntity(addressID);
  }
}

export const publicValuationQuery = new PublicValuationQuery(publicValuationStore);
