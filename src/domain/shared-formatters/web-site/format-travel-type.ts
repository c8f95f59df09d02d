/*
 * Finds the label paired with a travel type, or undefined when no pair matches.
 */
import { TRAVEL_TYPES, type TravelTypeEnum } from '@/domain/shared-constants/travel-types';

export function formatTravelType(travelType: TravelTypeEnum): string | undefined {
  return TRAVEL_TYPES.find(([, candidate]) => candidate === travelType)?.[0];
}
