import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { LOCATION_ERROR, type Location, LocationError } from './location';

export const phoneLocation: Location = {
  getCurrentPosition: async ({ isHighAccuracy, timeoutMs, maximumAgeMs = 0 } = {}) => {
    const remembered = maximumAgeMs > 0 && (await getLastKnownPositionAsync({ maxAge: maximumAgeMs }));
    const { coords } =
      remembered ||
      (await withTimeout(
        getCurrentPositionAsync({ accuracy: isHighAccuracy ? Accuracy.High : Accuracy.Balanced }),
        timeoutMs,
      ));
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
};

function withTimeout<Value>(search: Promise<Value>, timeoutMs: number | undefined) {
  return new Promise<Value>((resolve, reject) => {
    const fail = (code: LocationError['code'], message: string) => reject(new LocationError(code, message));
    const timer =
      timeoutMs && setTimeout(() => fail(LOCATION_ERROR.timeout, 'The position took too long'), timeoutMs);
    search
      .then(resolve, (error) => fail(LOCATION_ERROR.unavailable, String(error?.message ?? error)))
      .finally(() => timer && clearTimeout(timer));
  });
}
