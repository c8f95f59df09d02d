import type { Observable } from 'rxjs';
import { selectorFamily } from '@/state/entity-store';
import { type RadonStore, radonStore } from './radon-store';

const UNKNOWN = -1;

export class RadonQuery {
  /** -1 while no rating is known. */
  readonly selectRatingByAddressID: (addressID: string) => Observable<number>;

  constructor(private readonly store: RadonStore) {
    this.selectRatingByAddressID = selectorFamily((addressID) =>
      store.select(({ entities }) => entities.get(addressID)?.rating ?? UNKNOWN),
    );
  }

  hasEntity(addressID: string): boolean {
    return this.store.hasEntity(addressID);
  }
}

export const radonQuery = new RadonQuery(radonStore);
