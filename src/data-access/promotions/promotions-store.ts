import type { AddressType, DisplayOn, PromotionPlatform } from '@/api-client/enums';
import type { PromotionRecord } from '@/api-client/records/promotion';
import { createStore } from '@/state/entity-store';

/** What a page wants. Fields without a name here pass through unchanged. */
export type PromotionsParams = {
  /** How many promotions the page shows. */
  limit?: number;
  /** How many to ask for: grows while too many of them have been seen often enough. */
  count?: number;
  price?: number;
  municipalityCode?: number;
  addressType?: AddressType;
  energyLabel?: string;
  displayOn?: DisplayOn;
  platform?: PromotionPlatform;
  /** There may be more to ask for. */
  fetchMore?: boolean;
  filters?: unknown;
};

type PromotionsState = {
  /** Those to show, the lowest rank first. */
  promotions: readonly PromotionRecord[];
  /** What these were asked for with; `params` may be waiting for its answer. */
  promotionsParams: PromotionsParams | null;
  /** The last answer of the backend, with those that the user has seen often enough. */
  results: readonly PromotionRecord[];
  params: PromotionsParams | null;
};

export function createInitialState(): PromotionsState {
  return { promotions: [], promotionsParams: null, results: [], params: null };
}

export const promotionsStore = createStore<PromotionsState>({
  name: 'promotions',
  initialState: createInitialState(),
});
