import type { Observable } from 'rxjs';
import {
  type PointOfInterest,
  type PointsOfInterestStore,
  pointsOfInterestStore,
} from './points-of-interest-store';

export class PointsOfInterestQuery {
  readonly pointsOfInterest$: Observable<readonly PointOfInterest[]>;

  constructor(store: PointsOfInterestStore) {
    this.pointsOfInterest$ = store.entities$;
  }
}

export const pointsOfInterestQuery = new PointsOfInterestQuery(pointsOfInterestStore);
