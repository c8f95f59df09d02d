import { pointsOfInterestStore } from './points-of-interest-store';

export class PointsOfInterestQuery {
  readonly pointsOfInterest$ = pointsOfInterestStore.entities$;
}

export const pointsOfInterestQuery = new PointsOfInterestQuery();
