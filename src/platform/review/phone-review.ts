import { hasAction, requestReview } from 'expo-store-review';
import type { Review } from './review';

export function createPhoneReview(): Review {
  let isAvailable = false;
  hasAction().then(
    (answer) => {
      isAvailable = answer;
    },
    () => {},
  );
  return {
    isAvailable: () => isAvailable,
    request: () =>
      requestReview().then(
        () => true,
        () => false,
      ),
  };
}
