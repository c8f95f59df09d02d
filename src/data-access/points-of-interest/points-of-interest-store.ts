import type { UserPointOfInterest } from '@/api-client/records/point-of-interest';
import { createStore } from '@/state/entity-store';

export type PointOfInterest = UserPointOfInterest & {
  /** Only this device knows the place: it was added while nobody was signed in. */
  transient?: boolean;
};

export const pointsOfInterestStore = createStore<object, PointOfInterest>({
  name: 'pointsOfInterest',
  initialState: {},
  idKey: 'userPointOfInterestID',
});
