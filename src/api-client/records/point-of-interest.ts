import type { GisPoint } from './gis-point';

/** One of the user's own places, such as home or work. */
export type UserPointOfInterest = {
  userPointOfInterestID: string;
  /** The user's label, a vertical bar and the formatted address. */
  name: string;
  location: GisPoint;
};

export type PostUserPointOfInterest = Omit<UserPointOfInterest, 'userPointOfInterestID'>;
