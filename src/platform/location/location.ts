import { createMemoryLocation } from './memory-location';

export type Position = { latitude: number; longitude: number };

export type PositionOptions = {
  isHighAccuracy?: boolean;
  timeoutMs?: number;
  /** How old a position may be that the device still remembers. */
  maximumAgeMs?: number;
};

/** The codes that every system gives. */
export const LOCATION_ERROR = { refused: 1, unavailable: 2, timeout: 3 } as const;

export class LocationError extends Error {
  override readonly name = 'LocationError';

  constructor(
    readonly code: (typeof LOCATION_ERROR)[keyof typeof LOCATION_ERROR],
    message: string,
  ) {
    super(message);
  }
}

export type Location = {
  /** Where the device is. Fails with a `LocationError`. Ask for the permission first. */
  getCurrentPosition: (options?: PositionOptions) => Promise<Position>;
};

export const location: Location = createMemoryLocation();

export function installLocation(adapter: Location) {
  Object.assign(location, adapter);
}
