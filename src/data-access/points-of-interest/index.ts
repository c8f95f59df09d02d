export { PointsOfInterestQuery, pointsOfInterestQuery } from './points-of-interest-query';
export { PointsOfInterestService, pointsOfInterestService } from './points-of-interest-service';
export { type PointOfInterest, pointsOfInterestStore } from './points-of-interest-store';
