import { distinctUntilChanged, map, skip, startWith } from 'rxjs';
import { storage } from '@/platform/storage/storage';
import { addEntities } from '@/state/entity-store';
import { readStoredList } from '@/state/read-stored-list';
import { type PointOfInterest, pointsOfInterestStore } from './points-of-interest-store';

const KEY = 'placesOnDevice';

/**
 * Lets the places of somebody who is not signed in outlive the app until the backend has taken them: they exist nowhere
 * else. Ends when those of earlier days are there.
 */
export async function keepPlacesOnDevice(): Promise<void> {
  const stored = await readStoredList(KEY, isPlace);
  pointsOfInterestStore.update(addEntities(stored));
  pointsOfInterestStore
    .selectProps('underWay', 'entities')
    .pipe(
      map(({ underWay, entities }) => [...underWay, ...entities.values()]),
      map((places) => JSON.stringify(places.filter(({ transient }) => transient))),
      startWith(JSON.stringify(stored)),
      distinctUntilChanged(),
      skip(1),
    )
    .subscribe((text) => {
      storage
        .setItem(KEY, text)
        .catch((error) => console.warn('The places could not be stored due to:', error));
    });
}

function isPlace(stored: Partial<PointOfInterest> | null): stored is PointOfInterest {
  const { userPointOfInterestID, name, location } = stored ?? {};
  return typeof userPointOfInterestID === 'string' && typeof name === 'string' && location instanceof Object;
}
