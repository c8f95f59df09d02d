import { selectorFamily } from '@/state/entity-store';
import { publicValuationStore } from './public-valuation-store';

export class PublicValuationQuery {
  readonly active$ = publicValuationStore.active$;
  readonly isLoading$ = publicValuationStore.select(({ isLoading }) => isLoading);
  readonly selectEntity = selectorFamily((addressID: string) =>
    publicValuationStore.select(({ entities }) => entities.get(addressID)),
  );

  hasEntity(addressID: string): boolean {
    return publicValuationStore.hasEntity(addressID);
  }
}

export const publicValuationQuery = new PublicValuationQuery();
