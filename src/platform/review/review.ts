/** The system's own question for a rating in the store. */
export type Review = {
  isAvailable: () => boolean;
  /** Tells if the question could be put. Whether a rating was given stays the store's secret. */
  request: () => Promise<boolean>;
};

export const review: Review = { isAvailable: () => false, request: async () => false };

export function installReview(adapter: Review) {
  Object.assign(review, adapter);
}
