import { type Location, LocationError } from './location';

export const browserLocation: Location = {
  getCurrentPosition: ({ isHighAccuracy, timeoutMs, maximumAgeMs } = {}) =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        // The browser's codes are the contract's codes.
        ({ code, message }) => reject(new LocationError(code as LocationError['code'], message)),
        { enableHighAccuracy: isHighAccuracy, timeout: timeoutMs, maximumAge: maximumAgeMs },
      );
    }),
};
