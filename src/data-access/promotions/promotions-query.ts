import { map, type Observable } from 'rxjs';
import type { DisplayOn } from '@/api-client/enums';
import type { PromotionRecord } from '@/api-client/records/promotion';
import { selectorFamily } from '@/state/entity-store';
import { type PromotionsParams, type PromotionsStore, promotionsStore } from './promotions-store';

export class PromotionsQuery {
  readonly promotions$: Observable<readonly PromotionRecord[]>;
  readonly results$: Observable<readonly PromotionRecord[]>;
  readonly params$: Observable<PromotionsParams | null>;
  readonly selectByDisplayOn: (displayOn: DisplayOn) => Observable<PromotionRecord[]>;

  constructor(store: PromotionsStore) {
    this.promotions$ = store.select(({ promotions }) => promotions);
    this.results$ = store.select(({ results }) => results);
    this.params$ = store.select(({ params }) => params);
    this.selectByDisplayOn = selectorFamily((displayOn) =>
      this.promotions$.pipe(
        map((promotions) => promotions.filter((promotion) => promotion.displayOn === displayOn)),
      ),
    );
  }
}

export const promotionsQuery = new PromotionsQuery(promotionsStore);
