import type { UserSearch } from '@/domain/search/user-search';
import { LocationError, location, type Position, type PositionOptions } from '@/platform/location/location';

const RADIUS_METERS = 1000;
const PRECISELY: PositionOptions = { isHighAccuracy: true, timeoutMs: 30_000, maximumAgeMs: 1000 };

/** Where the user is, or nothing when that can't be told. Ask for the permission first. */
export async function getMyLocation(options = PRECISELY): Promise<Position | undefined> {
  try {
    const { latitude, longitude } = await location.getCurrentPosition(options);
    return { latitude, longitude };
  } catch (error) {
    const code = error instanceof LocationError ? error.code : undefined;
    console.warn('Error trying to go to my location', code, error instanceof Error ? error.message : error);
    return undefined;
  }
}

/** A search for homes around a position. It isn't kept, so it has no id. */
export function generateUserSearchFromLatLng({
  latitude,
  longitude,
}: Position): Omit<UserSearch, 'searchID'> {
  return {
    metadata: { name: 'Din lokation', subscribe: { email: false, pushNotification: false } },
    query: { radius: { center: new Set([longitude, latitude]), radius: RADIUS_METERS } },
  };
}
