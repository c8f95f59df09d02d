import type { TravelTimeResult } from '@/platform/travel-times/travel-times';

type TravelTime = TravelTimeResult['targets'][number];

/** By the id of the place. Null for one that is too far away; absent where nobody has asked yet. */
export type TravelTimesByPlace = Readonly<Partial<Record<string, TravelTime | null>>>;

/** The answer leaves out what is too far away. Without any answer nothing is known. */
export function travelTimesByPlace(
  placeIDs: readonly string[],
  [result]: readonly TravelTimeResult[],
): TravelTimesByPlace {
  if (!result) return {};
  return Object.fromEntries(
    placeIDs.map((id) => [id, result.targets.find((target) => target.id === id) ?? null]),
  );
}

export function areTravelTimesMissing(
  places: readonly { userPointOfInterestID: string }[],
  times: TravelTimesByPlace,
): boolean {
  return places.some(({ userPointOfInterestID }) => times[userPointOfInterestID] === undefined);
}
