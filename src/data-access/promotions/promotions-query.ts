import { map } from 'rxjs';
import type { DisplayOn } from '@/api-client/enums';
import { selectorFamily } from '@/state/entity-store';
import { promotionsStore } from './promotions-store';

export class PromotionsQuery {
  readonly promotions$ = promotionsStore.select(({ promotions }) => promotions);
  readonly results$ = promotionsStore.select(({ results }) => results);
  readonly params$ = promotionsStore.select(({ params }) => params);
  readonly selectByDisplayOn = selectorFamily((displayOn: DisplayOn) =>
    this.promotions$.pipe(
      map((promotions) => promotions.filter((promotion) => promotion.displayOn === displayOn)),
    ),
  );
}

export const promotionsQuery = new PromotionsQuery();
