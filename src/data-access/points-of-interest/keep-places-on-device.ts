import { distinctUntilChanged, map, skip, startWith } from 'rxjs';
import { storage } from '@/platform/storage/storage';
import { addEntities } from '@/state/entity-store';
import { pointsOfInterestQuery } from './points-of-interest-query';
import { type PointOfInterest, pointsOfInterestStore } from './points-of-interest-store';

const KEY = 'placesOnDevice';

/**
 * Lets the places of somebody who is not signed in outlive the app: they exist nowhere else. Ends when those of earlier
 * days are there.
 */
export async function keepPlacesOnDevice(): Promise<void> {
  const stored = readPlaces(await storage.getItem(KEY));
  pointsOfInterestStore.update(addEntities(stored));
  pointsOfInterestQuery.pointsOfInterest$
    .pipe(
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

function readPlaces(text: string | null): PointOfInterest[] {
  try {
    const stored: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(stored) ? stored.filter(isPlace) : [];
  } catch {
    // What can't be read today never can be.
    return [];
  }
}

function isPlace(stored: Partial<PointOfInterest> | null): stored is PointOfInterest {
  const { userPointOfInterestID, name, location } = stored ?? {};
  return typeof userPointOfInterestID === 'string' && typeof name === 'string' && location instanceof Object;
}
