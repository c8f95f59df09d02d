import { readLocalStorage, writeLocalStorage } from '@/foundation/mobile-utils/local-storage';
import { installReview } from '@/platform/review/review';
import { onFavorite, onShowPlace } from './use-rate-handler';

it.each([
  [undefined, onShowPlace, { places: 1 }],
  [{ places: 3 }, onFavorite, { places: 3, favoritted: 1 }],
  [{ favoritted: 4, places: 3 }, onFavorite, { done: true }],
  [{ places: 19 }, onShowPlace, { done: true }],
  [{ done: true }, onFavorite, { done: true }],
])('counts from %j', async (record, event, next) => {
  installReview({ isAvailable: () => true, request: async () => true });
  await writeLocalStorage('review', record);
  await event();
  expect(await readLocalStorage('review')).toEqual(next);
});

it('begins anew when the question could not be put', async () => {
  installReview({ isAvailable: () => true, request: async () => false });
  await writeLocalStorage('review', { favoritted: 4 });
  await onFavorite();
  expect(await readLocalStorage('review')).toBeUndefined();
});
