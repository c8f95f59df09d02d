/**
 * Holds the means of travel and the travel times to choose from, each as a pair of Danish label
 * and value, in the order listed.
 */
export const TravelTypeEnum = { Car: 'car', Walk: 'walk', Bike: 'bike', Transit: 'transit' } as const;
export type TravelTypeEnum = (typeof TravelTypeEnum)[keyof typeof TravelTypeEnum];

export const DEFAULT_TRAVEL_TYPE = TravelTypeEnum.Car;
export const TRAVEL_TYPES: readonly (readonly [label: string, travelType: TravelTypeEnum])[] = [
  ['Bil', TravelTypeEnum.Car],
  ['Gå', TravelTypeEnum.Walk],
  ['Cykel', TravelTypeEnum.Bike],
  ['Offentlig', TravelTypeEnum.Transit],
];

/**
 * In seconds. The list below uses it for its 30 minutes, so the default stays among the choices;
 * its label must be changed along with it.
 */
export const DEFAULT_TRAVEL_TIME = 1800;
export const TRAVEL_TIMES: readonly (readonly [label: string, seconds: number])[] = [
  ['5 min.', 300],
  ['10 min.', 600],
  ['15 min.', 900],
  ['20 min.', 1200],
  ['30 min.', DEFAULT_TRAVEL_TIME],
  ['45 min.', 2700],
  ['60 min.', 3600],
];
