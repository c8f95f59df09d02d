import type { UserPointOfInterest } from '@/api-client/records/point-of-interest';
import { createStore } from '@/state/entity-store';

export type PointOfInterest = UserPointOfInterest & {
  /** Only this device knows the place: it was added while nobody was signed in. */
  transient?: boolean;
  /** The backend may have it by now: it was sent, and no answer has come. */
  wasSent?: true;
};

type PointsOfInterestState = {
  /** Those that only this device knew, on their way to the backend. */
  underWay: readonly PointOfInterest[];
};

export const pointsOfInterestStore = createStore<PointsOfInterestState, PointOfInterest>({
  name: 'pointsOfInterest',
  initialState: { underWay: [] },
  idKey: 'userPointOfInterestID',
});
