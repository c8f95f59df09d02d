import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { LOCATION_ERROR, type Location, LocationError, type PositionOptions } from './location';

export const phoneLocation: Location = {
  getCurrentPosition: (options = {}) =>
    new Promise((resolve, reject) => {
      const fail = (code: LocationError['code'], message: string) => reject(new LocationError(code, message));
      const timer =
        options.timeoutMs &&
        setTimeout(() => fail(LOCATION_ERROR.timeout, 'The position took too long'), options.timeoutMs);
      findPosition(options)
        .then(({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }))
        .catch((error) => fail(LOCATION_ERROR.unavailable, error.message))
        .finally(() => timer && clearTimeout(timer));
    }),
};

async function findPosition({ isHighAccuracy, maximumAgeMs = 0 }: PositionOptions) {
  const remembered = maximumAgeMs > 0 && (await getLastKnownPositionAsync({ maxAge: maximumAgeMs }));
  const accuracy = isHighAccuracy ? Accuracy.High : Accuracy.Balanced;
  return remembered || getCurrentPositionAsync({ accuracy });
}
