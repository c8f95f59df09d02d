import { readLocalStorage, writeLocalStorage } from '@/foundation/mobile-utils/local-storage';
import { review } from '@/platform/review/review';

type ReviewRecord = {
  favoritted?: number;
  places?: number;
  /** People are asked for a review once. */
  done?: boolean;
};

const REVIEW_AT = { favoritted: 5, places: 20 };

/** Asks those for a review who have used the app for a while. */
export function useRateHandler() {
  return { onFavorite, onShowPlace };
}

export const onFavorite = () => count('favoritted');
export const onShowPlace = () => count('places');

async function count(event: keyof typeof REVIEW_AT) {
  const record = await readLocalStorage<ReviewRecord>('review');
  if (record?.done) return;
  const counted = (record?.[event] ?? 0) + 1;
  if (counted >= REVIEW_AT[event]) await askForReview();
  else await writeLocalStorage('review', { ...record, [event]: counted });
}

async function askForReview() {
  if (!review.isAvailable()) return;
  try {
    const wasAsked = await review.request();
    await writeLocalStorage('review', wasAsked ? { done: true } : null);
  } catch (error) {
    console.warn('Failed to ask for a review due to:', error);
  }
}
