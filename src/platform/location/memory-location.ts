import type { Location, Position } from './location';

const TOWN_HALL_SQUARE_COPENHAGEN: Position = { latitude: 55.6761, longitude: 12.5683 };

export function createMemoryLocation(position = TOWN_HALL_SQUARE_COPENHAGEN): Location {
  return { getCurrentPosition: async () => position };
}
