import { selectorFamily } from '@/state/entity-store';
import { radonStore } from './radon-store';

const UNKNOWN = -1;

export class RadonQuery {
  /** -1 while no rating is known. */
  readonly selectRatingByAddressID = selectorFamily((addressID: string) =>
    radonStore.select(({ entities }) => entities.get(addressID)?.rating ?? UNKNOWN),
  );

  hasEntity(addressID: string): boolean {
    return radonStore.hasEntity(addressID);
  }
}

export const radonQuery = new RadonQuery();
