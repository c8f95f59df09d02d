import type { Observable } from 'rxjs';
import type { MunicipalityPlan } from '@/api-client/records/municipality';
import { selectorFamily } from '@/state/entity-store';
import {
  type MunicipalitiesStore,
  type MunicipalityWithPlans,
  municipalitiesStore,
} from './municipalities-store';

const NONE: readonly MunicipalityPlan[] = [];

export class MunicipalitiesQuery {
  readonly municipalities$: Observable<readonly MunicipalityWithPlans[]>;
  readonly selectPlans: (municipalityCode: number) => Observable<readonly MunicipalityPlan[]>;

  constructor(private readonly store: MunicipalitiesStore) {
    this.municipalities$ = store.entities$;
    this.selectPlans = selectorFamily((municipalityCode) =>
      store.select(({ entities }) => entities.get(municipalityCode)?.plans ?? NONE),
    );
  }

  getCount(): number {
    return this.store.getCount();
  }

  hasPlans(municipalityCode: number): boolean {
    return Boolean(this.store.getEntity(municipalityCode)?.plans?.length);
  }
}

export const municipalitiesQuery = new MunicipalitiesQuery(municipalitiesStore);
